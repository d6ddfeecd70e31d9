using System.Runtime.CompilerServices;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Arena.Engine.Physics;

public sealed partial class PhysicsWorld
{
    private readonly DynamicTree.RayCastFilterPre _passes;
    private readonly DynamicTree.RayCastFilterPost _isAhead;
    private readonly DynamicTree.RayCastFilterPost _keepHit;
    private Collider[] _near = new Collider[64];
    private RayHit[] _hits = new RayHit[16];
    private LayerMask _mask;
    private Triggers _triggers;
    private Vector3 _origin;
    private Vector3 _direction;
    private int _hitCount;
    private int _hitLimit;

    /// <summary>The first thing on a ray. One that the ray starts in, or exactly on, does not count.</summary>
    public bool Ray(
        Vector3 origin, Vector3 direction, float distance, LayerMask mask, out RayHit hit, Triggers triggers = Triggers.Ignore)
    {
        hit = default;
        if (!Aim(origin, direction, mask, triggers)) return false;
        var tree = Library.DynamicTree;
        if (!tree.RayCast(origin, _direction, distance, _passes, _isAhead, out var proxy, out var normal, out var length)) return false;
        hit = new(ColliderOf(proxy!), origin + _direction * length, normal, length);
        return true;
    }

    /// <summary>
    /// Everything on a ray, nearest first, and how many there are. Where the buffer is too small, the farthest are left out.
    /// </summary>
    public int RayAll(
        Vector3 origin, Vector3 direction, float distance, LayerMask mask, Span<RayHit> hits, Triggers triggers = Triggers.Ignore)
    {
        if (!Aim(origin, direction, mask, triggers)) return 0;
        if (_hits.Length < hits.Length) _hits = new RayHit[hits.Length];
        _hitCount = 0;
        _hitLimit = hits.Length;
        Library.DynamicTree.RayCast(origin, _direction, distance, _passes, _keepHit, out _, out _, out _);
        _hits.AsSpan(0, _hitCount).CopyTo(hits);
        return _hitCount;
    }

    /// <summary>What reaches into a ball. Returns how many colliders were written.</summary>
    public int OverlapSphere(Vector3 center, float radius, LayerMask mask, Span<Collider> found, Triggers triggers = Triggers.Ignore) =>
        Overlap(SupportPrimitives.CreateSphere(radius), center, new(radius), mask, found, triggers);

    /// <summary>What reaches into a box that lies along the world's axes. Returns how many colliders were written.</summary>
    public int OverlapBox(Vector3 center, Vector3 halfSize, LayerMask mask, Span<Collider> found, Triggers triggers = Triggers.Ignore) =>
        Overlap(SupportPrimitives.CreateBox(halfSize), center, halfSize, mask, found, triggers);

    /// <summary>What may reach into a box, judged by bounding boxes. Returns the count; the buffer grows as needed.</summary>
    internal int Gather(in JBoundingBox box, LayerMask mask, Triggers triggers, ref Collider[] into)
    {
        FollowTransforms();
        var sink = new ColliderSink(into, mask, triggers);
        Library.DynamicTree.Query(ref sink, box);
        into = sink.Found;
        return sink.Count;
    }

    private int Overlap<TForm>(in TForm form, Vector3 center, Vector3 halfSize, LayerMask mask, Span<Collider> found, Triggers triggers)
        where TForm : struct, ISupportMappable
    {
        var near = Gather(new(center - halfSize, center + halfSize), mask, triggers, ref _near);
        var count = 0;
        for (var i = 0; i < near && count < found.Length; i++)
            if (_near[i].Overlaps(form, center))
                found[count++] = _near[i];
        return count;
    }

    private bool Aim(Vector3 origin, Vector3 direction, LayerMask mask, Triggers triggers)
    {
        FollowTransforms();
        _origin = origin;
        _direction = direction.NormalizedOrZero();
        _mask = mask;
        _triggers = triggers;
        return _direction != Vector3.Zero;
    }

    private bool Passes(IDynamicTreeProxy proxy) => IsAskedFor(ColliderOf(proxy), _mask, _triggers);

    /// <summary>Notes a hit in its place among the others, and has the search go on.</summary>
    private bool KeepHit(DynamicTree.RayCastResult result)
    {
        if (result.Lambda <= 0) return false;
        var place = _hitCount;
        while (place > 0 && _hits[place - 1].Distance > result.Lambda) place--;
        if (place == _hitLimit) return false;
        if (_hitCount < _hitLimit) _hitCount++;
        for (var i = _hitCount - 1; i > place; i--) _hits[i] = _hits[i - 1];
        _hits[place] = new(ColliderOf(result.Entity!), _origin + _direction * result.Lambda, result.Normal, result.Lambda);
        return false;
    }

    private static Collider ColliderOf(IDynamicTreeProxy proxy) => Unsafe.As<IColliderShape>(proxy).Collider;

    private static bool IsAskedFor(Collider collider, LayerMask mask, Triggers triggers) =>
        mask.Contains(collider.Layer) && (triggers == Triggers.Include || !collider.IsTrigger);

    private struct ColliderSink(Collider[] found, LayerMask mask, Triggers triggers) : Jitter2.DataStructures.ISink<IDynamicTreeProxy>
    {
        public Collider[] Found = found;
        public int Count;

        public void Add(in IDynamicTreeProxy proxy)
        {
            var collider = ColliderOf(proxy);
            if (!IsAskedFor(collider, mask, triggers)) return;
            if (Count == Found.Length) Array.Resize(ref Found, Count * 2);
            Found[Count++] = collider;
        }
    }
}
