namespace Arena.Game.Levels.Stage;

/// <summary>
/// Opens a barrier for enemies on their way in, and closes an open way before the hero's nose: he could not get through anyway.
/// </summary>
public sealed class GateController : Component, IUpdate
{
    private const float EnemyDistance = 5, HeroDistance = 3;

    /// <summary>Seconds that a barrier stays as it is, so that it does not flap.</summary>
    private const float ShortestStay = 1;

    private IActiveEnemyProvider _enemies = null!;
    private IUnitFactory _units = null!;
    private Gate _gate = null!;
    private double _nextChange;

    public void Construct(IActiveEnemyProvider enemies, IUnitFactory units) => (_enemies, _units) = (enemies, units);

    public void Update(float deltaTime)
    {
        var isClosed = !IsSomebodyComing() && (_gate.Entrance.IsBarred || IsNear(_units.Player, HeroDistance));
        if (isClosed == _gate.IsClosed || World.Clock.Time < _nextChange) return;
        _nextChange = World.Clock.Time + ShortestStay;
        if (isClosed) _gate.Close();
        else _gate.Open();
    }

    protected override void OnStart() => _gate = Object.Require<Gate>();

    private bool IsSomebodyComing()
    {
        var enemies = _enemies.ActiveEnemy;
        for (var i = 0; i < enemies.Count; i++)
            if (enemies[i].Tactic == EnemyTactic.Spawning && IsNear(enemies[i].Unit, EnemyDistance))
                return true;
        return false;
    }

    private bool IsNear(IUnit? unit, float distance) =>
        unit.IsAlive() && Vectors.FlatDistance(unit.Body.Position, Transform.Position) < distance;
}
