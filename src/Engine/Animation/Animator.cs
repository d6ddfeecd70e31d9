using Arena.Engine.Figures;
using Arena.Engine.Logging;

namespace Arena.Engine.Animation;

/// <summary>
/// Plays the moves of the figure whose skin this object is. The game drives it by parameters and triggers, and hears what
/// the clips call out. It works the same for figures that nobody sees.
/// </summary>
public sealed class Animator : Component, IAnimate
{
    private readonly Skeleton _skeleton;
    private readonly PendingTriggers _triggers = new();
    private readonly Dictionary<string, Action<object?>> _receivers = [];
    private readonly SceneObject?[] _bones = new SceneObject?[Skeleton.BoneCount];
    private readonly Performer _performer;
    private readonly Puppet _puppet;
    private SceneObject? _figure;
    private double _enabledAt;
    private long _posedAt = -1;

    public Animator(Skeleton skeleton, AnimatorController controller)
    {
        _skeleton = skeleton;
        _performer = new(Parameters, controller, Raise, Complain);
        _puppet = new(skeleton, _performer);
        Parameters.SetFloat(AnimatorNames.MoveSpeedCorrector, 1);
    }

    public AnimatorParameters Parameters { get; } = new();

    /// <summary>Another one keeps all parameters and drops pending triggers.</summary>
    public AnimatorController Controller
    {
        get => _performer.Controller;
        set
        {
            _performer.Controller = value;
            _triggers.Clear();
        }
    }

    /// <summary>How far the upper-body layer covers the body while it plays.</summary>
    public float UpperBodyWeight
    {
        get => _performer.UpperBody.Weight;
        set => _performer.UpperBody.Weight = value;
    }

    /// <summary>Clips carry the skin away from its body. The body is expected to follow and to put the skin back.</summary>
    public bool ApplyRootMotion { get; set; } = true;

    /// <summary>Called out whenever a foot comes down while the figure walks or runs.</summary>
    public ClipEvent? Footfall
    {
        get => _performer.Footfall;
        set => _performer.Footfall = value;
    }

    /// <summary>By how much the clip carried the skin in the last step, in the world.</summary>
    public Vector3 DeltaPosition { get; private set; }

    /// <summary>Switch off for figures out of view: time, events and root motion go on, bones rest.</summary>
    public bool IsSeen { get; set; } = true;

    public Vector3 Wind
    {
        get => _puppet.Wind;
        set => _puppet.Wind = value;
    }

    /// <summary>The clip that a trigger asked for; null while the figure stands, walks or falls by itself.</summary>
    public Clip? Move => _performer.Move;

    /// <summary>How the figure looks with the move that it plays.</summary>
    public Expression Face => _performer.Face;

    /// <summary>Three rows for each bone that take a point of the bind pose to the world. For drawing.</summary>
    public ReadOnlySpan<Vector4> BoneRows
    {
        get
        {
            if (_posedAt != World.Clock.Frame)
            {
                // Switched on or come into view since the animators moved.
                _performer.Advance(0);
                Pose(0, 0);
            }

            return _puppet.Rig.RowsAt(Figure.Matrix);
        }
    }

    /// <summary>Carries the bones. It stands where the skin does, but is seen to turn where the skin is turned at once.</summary>
    private Transform Figure => (_figure ??= new(Object, "figure")).Transform;

    /// <summary>
    /// Plays the move of a trigger, in the variant that its index parameter names when the animator next moves.
    /// Returns the length of the variant that it names now.
    /// </summary>
    public float SetTrigger(string trigger)
    {
        _triggers.Set(trigger, World.Clock.Time);
        return Controller.Find(trigger) is { } move ? LengthOf(trigger, Parameters.GetInteger(move.IndexParameter)) : 0;
    }

    public float SetTrigger(string trigger, int index)
    {
        if (Controller.Find(trigger) is { } move) Parameters.SetInteger(move.IndexParameter, index);
        return SetTrigger(trigger);
    }

    public void ResetTrigger(string trigger) => _triggers.Reset(AnimatorParameters.IdOf(trigger));
    public void ResetTrigger(int id) => _triggers.Reset(id);

    /// <summary>Seconds; 0 when there is no such clip.</summary>
    public float LengthOf(string trigger, int index) => Controller.ClipFor(trigger, index)?.Length ?? 0;

    /// <summary>Hears what clips call out to a receiver of this name.</summary>
    public void Receive(string receiver, Action<object?> handler) =>
        _receivers[receiver] = _receivers.GetValueOrDefault(receiver) + handler;

    /// <summary>An object that goes with a bone, to hang things on.</summary>
    public SceneObject Bone(Bone bone)
    {
        if (_bones[(int)bone] is { } known && known.IsAlive()) return known;
        var follower = new SceneObject(Figure.Object, bone.ToString());
        _bones[(int)bone] = follower;
        Place(bone, follower);
        return follower;
    }

    /// <summary>The same by a bone's name; other names and paths find what hangs on the skin.</summary>
    public SceneObject? Bone(string path) => Enum.TryParse<Bone>(path, out var bone) ? Bone(bone) : Object.FindChild(path);

    public void Animate(float deltaTime)
    {
        _performer.Take(_triggers, World.Clock.Time, _enabledAt);
        var step = _performer.Advance(deltaTime);
        Carry(step with { Turn = step.Turn + _performer.Turn(deltaTime) });
        if (IsSeen) Pose(step.Turn, deltaTime);
        else Forget();
    }

    protected override void OnEnabled()
    {
        _enabledAt = World.Clock.Time;
        Forget();
    }

    private void Forget()
    {
        _puppet.Forget();
        _figure?.Transform.FixedRotation = null;
    }

    private void Carry(RootStep step)
    {
        var way = step.Way * _skeleton.Leg;
        DeltaPosition = Transform.ToWorldDirection(way * Transform.Scale);
        if (!ApplyRootMotion || step == default) return;
        Transform.LocalPosition += Vector3.Transform(way * Transform.LocalScale, Transform.LocalRotation);
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Rotations.Euler(0, step.Turn, 0));
    }

    private void Pose(float clipTurn, float seconds)
    {
        _posedAt = World.Clock.Frame;
        _puppet.Pose(Transform, Figure, Parameters, ApplyRootMotion ? clipTurn : 0, seconds);
        for (var i = 0; i < _bones.Length; i++)
            if (_bones[i] is { IsDestroyed: false } follower)
                Place((Bone)i, follower);
    }

    private void Place(Bone bone, SceneObject follower)
    {
        follower.Transform.LocalPosition = _puppet.Rig.Position(bone);
        follower.Transform.LocalRotation = _puppet.Rig.Rotation(bone);
    }

    private bool Raise(ClipEvent called)
    {
        if (!_receivers.TryGetValue(called.Receiver, out var handler)) return true;
        try
        {
            handler(called.Argument);
        }
        catch (Exception error)
        {
            World.Report($"{this}.{called.Receiver}({called.Argument})", error);
        }

        return !_triggers.Any;
    }

    private void Complain(string fault) => World.Logger.Error($"{this}: {fault}");
}
