namespace Arena.Game.Units.Movement;

/// <summary>Moves all units in one pass: the player's first, then the enemies. They do not move by themselves.</summary>
[UpdateOrder(-10)]
public sealed class UnitsMovementManager : Component, IUpdate, ILateUpdate
{
    private readonly List<IUnit> _enemies = [];
    private IUnit? _player;

    public void Construct(IUnitFactory factory) => factory.OnSpawnUnit += UnitSpawned;

    public void UnitSpawned(IUnit unit)
    {
        unit.Body.OnUnitDestroyed += UnitDestroyed;
        if (unit.Team == UnitType.Enemy) _enemies.Add(unit);
        else _player = unit;
    }

    public void UnitDestroyed(IUnit unit)
    {
        // A new hero may be there before the old one is gone.
        if (unit == _player) _player = null;
        if (_enemies.IndexOf(unit) is >= 0 and var index) RemoveAt(index);
    }

    public void Update(float deltaTime)
    {
        if (_player.IsAlive()) _player.Movement.OnFixedUpdate(updateGroundState: true);
        for (var i = _enemies.Count - 1; i >= 0 && IsStillThere(i); i--) _enemies[i].Movement.OnFixedUpdate(updateGroundState: true);
    }

    public void LateUpdate(float deltaTime)
    {
        if (_player.IsAlive()) _player.Movement.OnLateUpdate();
        for (var i = _enemies.Count - 1; i >= 0 && IsStillThere(i); i--) _enemies[i].Movement.OnLateUpdate();
    }

    /// <summary>Without it the others wait for the next frame.</summary>
    private bool IsStillThere(int index)
    {
        if (_enemies[index].Animator.IsExist) return true;
        RemoveAt(index);
        return false;
    }

    private void RemoveAt(int index)
    {
        _enemies[index] = _enemies[^1];
        _enemies.RemoveAt(_enemies.Count - 1);
    }
}
