namespace Arena.Game.Levels.Tactics;

/// <summary>A tactic that selects a point and walks there.</summary>
public abstract class WalkingTactic<TConfig>(EnemyController enemy, TConfig config) : AbstractBaseTactic<TConfig>(enemy, config)
    where TConfig : IMovementTacticConfig
{
    private Vector3 _selectedPoint;

    protected bool IsPointSelected { get; private set; }
    protected Vector3 SelectedPoint => _selectedPoint;

    protected override void OnExit()
    {
        IsPointSelected = false;
        _selectedPoint = TargetPoint = Position;
    }

    protected void Select(Vector3 point)
    {
        _selectedPoint = TargetPoint = point;
        IsPointSelected = true;
    }

    protected void ForgetPoint() => IsPointSelected = false;

    /// <summary>Others may have taken the place meanwhile, so it is checked anew with each step. True once the enemy is there.</summary>
    protected bool Walk(IUnit target)
    {
        if (NavMeshMovement.HasArrived(Unit, _selectedPoint)) return true;
        _selectedPoint = Enemy.EnemyMovement.ValidatePoint(_selectedPoint);
        StepTo(_selectedPoint, target);
        return false;
    }
}
