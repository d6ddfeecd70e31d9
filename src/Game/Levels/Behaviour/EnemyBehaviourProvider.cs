using Arena.Game.Units.Health;

namespace Arena.Game.Levels.Behaviour;

/// <summary>Tells an enemy's behaviour tree what it decides by.</summary>
public sealed class EnemyBehaviourProvider : UnitComponent, IFixedUpdate
{
    private EnemyController? _enemy;
    private BehaviourTree? _behaviourTree;
    private bool _enabledBehaviour;
    private IUnit? _target;
    private IDeathHandler? _targetsDeath;
    private IDisposable? _health;

    private EnemyController Enemy => _enemy ??= Object.Require<EnemyController>();
    private BehaviourTree Tree => _behaviourTree ??= Object.Require<BehaviourTree>();

    /// <summary>Loads the tree and leaves it standing still.</summary>
    public void InitBehaviour(TreeRecipe tree, EnemyController enemy)
    {
        ArgumentNullException.ThrowIfNull(tree);
        ArgumentNullException.ThrowIfNull(enemy);
        Tree.IsEnabled = false;
        Tree.Load(tree);
        var settings = enemy.BehaviourSettings!;
        Tree.Set(TreeNames.Unit, enemy);
        Tree.Set(TreeNames.WaitMin, settings.AttackDelay.X);
        Tree.Set(TreeNames.WaitMax, settings.AttackDelay.Y);
        Tree.Set(TreeNames.AttackIntervalMin, settings.AttackInterval.X);
        Tree.Set(TreeNames.AttackIntervalMax, settings.AttackInterval.Y);
        Tree.Set(TreeNames.AttacksInARowAvailable, settings.MaxAttacksInARow);
        Tree.Set(TreeNames.AttackCooldown, settings.AttackSeriesCooldown);
        WriteHealth(enemy.Unit.State.Health.Value);
    }

    public void StartBehaviour() => SetBehaviour(true);
    public void StopBehaviour() => SetBehaviour(false);
    public void TakeHit() => Tree.SendEvent(TreeNames.TakeHit);
    public void SetPointOfInterest(Vector3 point) => Tree.Set(TreeNames.PointOfInterest, point);

    public void SetTactic()
    {
        Tree.Set(TreeNames.Tactic, Enemy.Tactic);
        Tree.SendEvent(TreeNames.SetTactic);
    }

    public void FixedUpdate(float deltaTime)
    {
        if (_enabledBehaviour) UpdateVariables();
    }

    public void UpdateVariables()
    {
        if (_target is null) SetTarget(Enemy.UnitTarget);
    }

    protected override void OnEnabled()
    {
        SetTarget(_target);
        _health = World.Watches.EveryFrame(() => Unit.State.Health.Value, WriteHealth);
    }

    protected override void OnDisabled()
    {
        _health?.Dispose();
        ForgetTargetsDeath();
    }

    private void SetBehaviour(bool isEnabled) => Tree.IsEnabled = _enabledBehaviour = isEnabled;

    private void SetTarget(IUnit? target)
    {
        if (target is null) return;
        ForgetTargetsDeath();
        _target = target;
        _targetsDeath = target.DeathHandler;
        _targetsDeath.OnDead += TargetDied;
        _targetsDeath.OnRevive += TargetRevived;
        Tree.Set(TreeNames.TargetDead, target.State.Attributes.Has(UnitAttributesUtility.Dead));
        Tree.Set(TreeNames.Target, target);
    }

    private void ForgetTargetsDeath()
    {
        if (_targetsDeath is null) return;
        _targetsDeath.OnDead -= TargetDied;
        _targetsDeath.OnRevive -= TargetRevived;
        _targetsDeath = null;
    }

    private void TargetDied() => Tree.Set(TreeNames.TargetDead, true);
    private void TargetRevived() => Tree.Set(TreeNames.TargetDead, false);
    private void WriteHealth(int health) => Tree.Set(TreeNames.Health, (float)health);
}
