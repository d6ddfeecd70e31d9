/*
 * Feeds the barrier's material in each frame with the hero's position and his distance to the
 * nearest foot point of the mesh. The foot points are gathered once at the start; without a living
 * hero the material keeps its last values.
 */
using Arena.Engine.Scenery;

namespace Arena.Game.Levels.Stage;

/// <summary>Tells a barrier how near the hero is, so that it can light up before him.</summary>
public sealed class BarrierController : Component, IUpdate
{
    private IUnitFactory _units = null!;
    private BarrierRenderer _renderer = null!;
    private Vector3[] _foot = [];

    public void Construct(IUnitFactory units) => _units = units;

    public void Update(float deltaTime)
    {
        if (!_units.Player.IsAlive()) return;
        var player = _units.Player.Body.Position;
        var closest = float.MaxValue;
        // The points are local to the mesh, so they are brought into the world before measuring.
        foreach (var point in _foot) closest = MathF.Min(closest, Vector3.Distance(Transform.ToWorldPoint(point), player));
        _renderer.Material.Set("_ClosestDistance", closest);
        _renderer.Material.Set("_Position", new Vector4(player, 0));
    }

    protected override void OnStart()
    {
        _renderer = Object.Require<BarrierRenderer>();
        // Only vertices exactly at local height 0 count as the foot.
        _foot = [.. _renderer.Vertices.Where(point => point.Y == 0)];
    }
}
