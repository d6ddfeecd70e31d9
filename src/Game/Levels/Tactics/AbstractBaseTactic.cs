/*
 * Gives movement tactics their common frame: Enter draws a duration and starts the clock, Update
 * finds a target and hands it to the subclass's Move, and Exit ends any turn on the spot.
 * Subclasses build Move from Stand and StepTo and may add their own conditions to IsComplete.
 * Update does not look at IsComplete, so the caller has to check it and change tactics.
 */
namespace Arena.Game.Levels.Tactics;

public abstract class AbstractBaseTactic<TConfig>(EnemyController enemy, TConfig config) : IMovementTactic
    where TConfig : IMovementTacticConfig
{
    private readonly TurnOnTheSpot _turn = new(enemy.Unit, config);
    private double _completeTime;

    public Vector3 TargetPoint { get; protected set; }
    public virtual bool IsComplete => Now >= _completeTime;

    protected EnemyController Enemy => enemy;
    protected IUnit Unit => enemy.Unit;
    protected TConfig Config => config;
    protected Vector3 Position => Unit.Body.Position;
    protected double Now => enemy.World.Clock.Time;
    protected bool IsTurning => _turn.IsTurning;

    public void Enter()
    {
        // Fixed before OnEnter runs. Entered at second 20 with a draw of 3, the tactic is complete
        // from second 23 on.
        _completeTime = Now + config.RandomDuration(enemy.World.Random);
        _turn.Stop();
        OnEnter();
    }

    public void Exit()
    {
        _turn.Stop();
        OnExit();
    }

    /// <summary>Without a target the enemy stays where he is.</summary>
    public void Update(float deltaTime)
    {
        if (FindTarget() is { } target) Move(target);
    }

    protected virtual void OnEnter()
    {
    }

    protected virtual void OnExit()
    {
    }

    protected abstract void Move(IUnit target);

    /// <summary>Slows down and, once he stands, turns to the target.</summary>
    protected void Stand(IUnit target)
    {
        if (Unit.Movement.TrySlowStop()) _turn.TryLookAtTarget(target);
    }

    protected void StepTo(Vector3 point, IUnit target)
    {
        var stats = Unit.Movement.Settings.Stats;
        // Run and Walk overrule the unit's stats; only Default asks them. The same choice sets the
        // speed for the path and the gait of the movement.
        var isRun = config.MoveSpeed == MoveSpeed.Run || (config.MoveSpeed == MoveSpeed.Default && stats.RunByDefault);
        var direction = enemy.EnemyMovement.GetDirection(point, isRun ? stats.RunSpeed : stats.WalkSpeed).ToGround();
        if (config.LookAtTarget)
            Unit.Movement.MoveAndLook(direction, (target.Body.Position - Position).ToGround().NormalizedOrZero(), isRun);
        else Unit.Movement.Move(direction, isRun);
    }

    /// <summary>
    /// Unit vector pointing from the target towards the position, or zero when both coincide.
    /// </summary>
    protected static Vector3 FromTarget(IUnit target, Vector3 position) => (position - target.Body.Position).NormalizedOrZero();

    private IUnit? FindTarget()
    {
        // Takes the first living one in the list's own order, without comparing distances.
        var around = Unit.CombatManager.EnemyAround;
        for (var i = 0; i < around.Count; i++)
            if (around[i].IsAlive() && !around[i].IsDyingOrDead())
                return around[i];
        return null;
    }
}
