/*
 * Casts a ray and picks the first unit in the order the hits come back, for derived nodes to use.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Queries;

public abstract class RayTaskNode : TwoSideSkillNode
{
    private const int MostHits = 32;

    public LayerMask Layer;

    private RayHit[]? _hits;

    /// <summary>The first unit among all hits: a wall does not hide it.</summary>
    protected IUnit? FindUnit(Vector3 origin, Vector3 direction, float distance, out bool hasHit)
    {
        // The buffer is made on the first cast and reused. A lone wall gives hasHit true and a
        // null unit.
        var count = World.Physics.RayAll(origin, direction, distance, Layer, _hits ??= new RayHit[MostHits]);
        hasHit = count > 0;
        for (var i = 0; i < count; i++)
            if (_hits[i].Object.Get<IUnit>() is { } unit)
                return unit;
        return null;
    }
}
