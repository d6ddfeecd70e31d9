using Arena.Engine.Drawing;
using Arena.Engine.Logging;

namespace Arena.Engine.Physics;

/// <summary>
/// Everything solid in the world. It steps with the loop, on the main thread, and repeats exactly.
/// Queries see every object where its transform stands at that moment.
/// </summary>
public sealed partial class PhysicsWorld
{
    private readonly World _world;
    private readonly List<PhysicsBody> _stale = [];
    private readonly List<Rigidbody> _bodies = [];
    private readonly ContactOrder _order;

    internal PhysicsWorld(World world)
    {
        _world = world;
        Events = new(world);
        Zones = new(this);
        Contacts = new(this);
        Crowd = new(this);
        Motion = new(this);
        _order = new(Library);
        Library.BroadPhaseFilter = new PairFilter(Matrix);
        Gravity = new(0, -9.81f, 0);
        _passes = Passes;
        _isAhead = static hit => hit.Lambda > 0;
        _keepHit = KeepHit;
    }

    public CollisionMatrix Matrix { get; } = new();

    /// <summary>In metres per second, gained each second.</summary>
    public Vector3 Gravity
    {
        get => Library.Gravity;
        set => Library.Gravity = value;
    }

    internal Jitter2.World Library { get; } = new();
    internal PhysicsEvents Events { get; }
    internal TriggerZones Zones { get; }
    internal ContactList Contacts { get; }
    internal Crowd Crowd { get; }
    internal CharacterMotion Motion { get; }

    internal ILogger Logger => _world.Logger;
    internal float FrameTime => _world.Clock.DeltaTime;

    internal void Step(float seconds)
    {
        Crowd.Separate(seconds);
        FollowTransforms();
        Crowd.NoticeLayers();
        foreach (var body in _bodies) body.PrepareStep(seconds);
        if (_bodies.Count > 0) _order.OpenNewContacts();
        Library.Step(seconds, multiThread: false);
        foreach (var body in _bodies) body.FinishStep();
        FollowTransforms();
        Crowd.ReportContacts();
        Zones.Scan();
        Events.Deliver();
    }

    /// <summary>
    /// After each hook, routine step and handler of the game: who switches a trigger on over a unit
    /// need not wait for the next step to hear of it.
    /// </summary>
    internal void Settle()
    {
        Zones.ScanNew();
        Events.Deliver();
    }

    internal void Draw()
    {
        var lines = _world.Drawing.DebugLines;
        if (lines.Shows(DebugViews.Colliders | DebugViews.Triggers)) PhysicsView.Draw(this, lines);
    }

    internal void Add(Rigidbody body) => _bodies.Add(body);

    internal void Remove(Rigidbody body) => _bodies.Remove(body);

    internal void AddStale(PhysicsBody body) => _stale.Add(body);

    /// <summary>Before anybody asks where things are.</summary>
    internal void FollowTransforms()
    {
        if (_stale.Count == 0) return;
        foreach (var body in _stale) body.Follow();
        _stale.Clear();
    }
}
