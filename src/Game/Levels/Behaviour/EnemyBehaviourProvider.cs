/*
 * Connects one enemy with its behaviour tree. InitBehaviour loads the tree and fills in settings
 * and health, and StartBehaviour lets it run. From then on each fixed update looks for a target
 * until there is one, while events of the target and a watch on the unit's health keep the tree's
 * variables current. Disabling the component ends these subscriptions but remembers the target.
 */
using Arena.Common.Metagame.Utils;
using Arena.Game.Units.Health;

namespace Arena.Game.Levels.Behaviour;

/// <summary>Loads an enemy's behaviour tree, writes its variables and sends its events.</summary>
public sealed class EnemyBehaviourProvider : UnitComponent, IFixedUpdate
{
    private EnemyController? _enemy;
    private BehaviourTree? _behaviourTree;
    private bool _enabledBehaviour;
    private IUnit? _target;
    private IDeathHandler? _targetDeathHandler;
    private IDisposable? _health;

    private EnemyController Enemy => _enemy ??= Object.Require<EnemyController>();
    private BehaviourTree Tree => _behaviourTree ??= Object.Require<BehaviourTree>();

    /// <summary>Loads the tree without starting it.</summary>
    public void InitBehaviour(TreeRecipe tree, EnemyController enemy)
    {
        AssertUtils.NotNull(tree, "Behaviour tree");
        AssertUtils.NotNull(enemy, "Enemy controller");
        // Off before loading, so that the tree does not run before its variables are written.
        Tree.IsEnabled = false;
        Tree.Load(tree);
        // The enemy must have its settings by now; without them the next lines throw.
        var settings = enemy.BehaviourSettings!;
        Tree.Set(TreeNames.Unit, enemy);
        Tree.Set(TreeNames.WaitMin, settings.AttackDelay.X);
        Tree.Set(TreeNames.WaitMax, settings.AttackDelay.Y);
        Tree.Set(TreeNames.AttackIntervalMin, settings.AttackInterval.X);
        Tree.Set(TreeNames.AttackIntervalMax, settings.AttackInterval.Y);
        Tree.Set(TreeNames.AttacksInARowAvailable, settings.MaxAttacksInARow);
        Tree.Set(TreeNames.AttackCooldown, settings.AttackSeriesCooldown);
        // Gives the tree its health now, whether or not the watch has reported yet.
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
        // Once taken, a target is kept even when it dies; then only the tree's dead flag changes.
        if (_target is null) SetTarget(Enemy.UnitTarget);
    }

    protected override void OnEnabled()
    {
        // Subscribes again to the target remembered from before, and rereads whether it is dead,
        // as its events went unheard meanwhile. Without a target this does nothing.
        SetTarget(_target);
        _health = World.Watches.EveryFrame(() => Unit.State.Health.Value, WriteHealth);
    }

    protected override void OnDisabled()
    {
        _health?.Dispose();
        UnsubscribeFromTarget();
    }

    private void SetBehaviour(bool isEnabled) => Tree.IsEnabled = _enabledBehaviour = isEnabled;

    private void SetTarget(IUnit? target)
    {
        if (target is null) return;
        // Leaves the old handler first, so that setting the same target again does not subscribe
        // twice.
        UnsubscribeFromTarget();
        _target = target;
        // Kept so that the handlers are later removed from the same object they were added to.
        // Null means that nothing is subscribed.
        _targetDeathHandler = target.DeathHandler;
        _targetDeathHandler.OnDead += TargetDied;
        _targetDeathHandler.OnRevive += TargetRevived;
        // The events tell only of later changes, so the present state is read here.
        Tree.Set(TreeNames.TargetDead, target.State.Attributes.Has(UnitAttributesUtility.Dead));
        Tree.Set(TreeNames.Target, target);
    }

    private void UnsubscribeFromTarget()
    {
        if (_targetDeathHandler is null) return;
        _targetDeathHandler.OnDead -= TargetDied;
        _targetDeathHandler.OnRevive -= TargetRevived;
        _targetDeathHandler = null;
    }

    private void TargetDied() => Tree.Set(TreeNames.TargetDead, true);
    private void TargetRevived() => Tree.Set(TreeNames.TargetDead, false);
    private void WriteHealth(int health) => Tree.Set(TreeNames.Health, (float)health);
}
