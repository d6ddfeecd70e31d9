/*
 * Runs one enemy from the moment his object is enabled until it is disabled. Construct and
 * SetSettings have to come before that, because OnEnabled uses the providers and registers him
 * with the brain only if he has settings. EnableAI then starts the behaviour tree, and setting
 * Tactic passes each change to the tree and picks a matching movement tactic. WaitTacticLoop
 * advances that movement step by step. Interrupting hits, reactions, death and disabling come in
 * through handlers that drop the movement or give the attack token back.
 */
using Arena.Game.Foundation.Objects;
using Arena.Game.Levels.Behaviour;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Tactics;
using Arena.Game.Units.Health;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Signals;

namespace Arena.Game.Levels.Enemies;

/// <summary>
/// The AI of one enemy. A behaviour tree sets his tactic, the brain decides with its attack tokens when he may attack,
/// and a movement tactic where he goes meanwhile.
/// </summary>
public sealed class EnemyController : UnitComponent, IUpdate
{
    private readonly MovementTacticStateMachine _movementStateMachine = new();
    private IActiveEnemyProvider _enemyProvider = null!;
    private IBotsBrainProvider _brainProvider = null!;
    private IConfigProviderService _configProvider = null!;
    private MovementTacticFactory _movementTacticsFactory = null!;
    private EnemyBehaviourProvider? _behaviourProvider;
    private IDeathHandler? _deathHandler;
    private IUnitReactionManager? _reactions;
    private bool _enableAI;
    /// <summary>
    /// Starts as Spawning, the first value of the enum, without the setter having run.
    /// </summary>
    private EnemyTactic _tactic;

    /// <summary>Null for an enemy without AI.</summary>
    public EnemyBehaviourSettings? BehaviourSettings { get; private set; }

    public BotGroupId GroupId { get; private set; }
    public float AggroRange => BehaviourSettings?.AggroRange ?? 0;

    /// <summary>This enemy as the brain sees him.</summary>
    public IBot Bot { get; private set; } = null!;

    public EnemyBoidMovementSettings MoveSettings { get; init; } = new();
    /// <summary>
    /// Built on first use, since it needs the provider that Construct brings. The instance is then
    /// kept, so a read before Construct would bind it to a null provider for good.
    /// </summary>
    public IEnemyMovement EnemyMovement => field ??= new NavMeshMovement(this, MoveSettings, _enemyProvider);
    public IMovementTactic? MoveTactic => _movementStateMachine.CurrentTactic;

    /// <summary>For inspection: the class name of the movement tactic, or null.</summary>
    public string? CurrentMoveTactic => MoveTactic?.GetType().Name;

    /// <summary>Also makes the unit active or not. Without it the enemy stands idle.</summary>
    public bool EnableAI
    {
        get => _enableAI;
        set
        {
            _enableAI = value;
            Unit.IsActive = value;
            // Switching off ends here and leaves the current movement tactic in place;
            // WaitTacticLoop drops it at its next step, as CanWalk is then false. Without settings
            // there is no behaviour to start.
            if (!value || BehaviourSettings is null) return;
            PickMovementTactic();
            BehaviourProvider.StartBehaviour();
        }
    }

    public EnemyTactic Tactic
    {
        get => _tactic;
        set
        {
            // The look is handled before the check for an equal value: a new enemy already holds
            // Spawning, so his first assignment of Spawning would otherwise return before he
            // turned transparent. Going from Spawning to Wait makes him solid, while going from
            // Wait to Attack touches neither layer nor attribute.
            if (value == EnemyTactic.Spawning) BecomeTransparent();
            else if (_tactic == EnemyTactic.Spawning) BecomeSolid();
            EnemyMovement.SetTactic(value);
            if (value == _tactic) return;
            // Stored before the calls below, because PickMovementTactic reads the field and the
            // tree is told of a change that must already be visible.
            _tactic = value;
            BehaviourProvider.UpdateVariables();
            BehaviourProvider.SetTactic();
            PickMovementTactic();
        }
    }

    /// <summary>
    /// The first unit in the list counts, and a missing or empty list gives null. DistanceToTarget
    /// is 0 without a living, active target, which would pass for being in reach with any
    /// AggroRange from 0 up, so check for a target first.
    /// </summary>
    public IUnit? UnitTarget => Unit.CombatManager.EnemyAround is { Count: > 0 } around ? around[0] : null;

    /// <summary>The body of <see cref="UnitTarget"/>.</summary>
    public Transform? Target => UnitTarget?.Body.Transform;

    /// <summary>Between the bodies.</summary>
    public float DistanceToTarget =>
        UnitTarget is { } target && target.IsAlive() && target.Body.Transform.Object.IsActive
            ? UnitUtils.DistanceBetweenColliders(Unit, target)
            : 0;

    /// <summary>
    /// Looked up on the same object at first use and then kept; SetSettings is normally the first
    /// to need it.
    /// </summary>
    private EnemyBehaviourProvider BehaviourProvider => _behaviourProvider ??= Object.Require<EnemyBehaviourProvider>();

    /// <summary>False during a hit reaction, while spawning and when dead.</summary>
    private bool CanWalk =>
        _enableAI && Object.IsActive && Object.Layer == World.Layers[ArenaLayers.Enemy] && Unit.CanMove
            && !Unit.CombatManager.ReactionManager.HasActive;

    public void Construct(IActiveEnemyProvider provider, IBotsBrainProvider brainProvider, IConfigProviderService configProviderService)
    {
        (_enemyProvider, _brainProvider, _configProvider) = (provider, brainProvider, configProviderService);
        // The bot gets this controller itself, so the brain's decisions rest on its live state and
        // not on a copy.
        Bot = new Bot(brainProvider, this);
        _movementTacticsFactory = new(this);
    }

    /// <summary>Null is ignored: the enemy stays without AI.</summary>
    public void SetSettings(EnemyBehaviourSettings? settings)
    {
        // Returning here leaves BehaviourSettings null, and that is what the other methods test to
        // find out whether he has an AI.
        if (settings is null) return;
        BehaviourSettings = settings;
        GroupId = settings.GroupId;
        BehaviourProvider.InitBehaviour(settings.Behaviour, this);
    }

    public void MoveToSpawnPosition(Vector3 pointOfInterest) => BehaviourProvider.SetPointOfInterest(pointOfInterest);

    /// <summary>For skills that walk the enemy.</summary>
    public void MoveToDirection(Vector3 direction, bool isRun)
    {
        // A unit that can't move is still given a zero direction at walking pace, so the call
        // replaces an earlier direction instead of being skipped.
        if (Unit.CanMove) Unit.Movement.Move(direction.ToGround(), isRun);
        else Unit.Movement.Move(Vector2.Zero, isRun: false);
    }

    /// <summary>Teleports an enemy who is stuck on his way in.</summary>
    [CalledByTrees]
    public void AppearAt(Vector3 place) => Transform.Position = EnemyMovement.ValidatePoint(place);

    [CalledByTrees]
    public void LookAtTarget()
    {
        if (Target is { } target) Unit.Movement.LookAtTarget(target, ignoreState: false);
    }

    /// <summary>One step of the movement tactic.</summary>
    public void WaitTacticLoop()
    {
        if (!CanWalk)
        {
            // He loses his tactic rather than pausing it, so he doesn't resume an outdated path
            // after a reaction.
            _movementStateMachine.SetState(null);
            return;
        }

        // A finished tactic is replaced before the update, so the new one already gets this
        // frame's time.
        if (_movementStateMachine.CurrentStateComplete) PickMovementTactic();
        _movementStateMachine.Update(World.Clock.DeltaTime);
    }

    public void Update(float deltaTime)
    {
        // Repeated on each update while the AI is off, so movement that something else starts
        // meanwhile is stopped too.
        if (!_enableAI) Unit.Movement.StopMove();
    }

    protected override void OnEnabled()
    {
        _deathHandler = Unit.DeathHandler;
        // Death is listened to even without settings; everything below is for enemies with an AI.
        _deathHandler.OnDead += Die;
        if (BehaviourSettings is null) return;
        _brainProvider.Current.RegisterBot(Bot);
        _enemyProvider.ActivateEnemy(this);
        Unit.Events.Subscribe<TakeDamageSignal>(TakeHit);
        // Kept in a field so that OnDisabled unsubscribes from the very object subscribed to here.
        _reactions = Unit.CombatManager.ReactionManager;
        _reactions.ReactionSwitchState += ReactionSwitched;
    }

    protected override void OnDisabled()
    {
        if (_deathHandler is not null) _deathHandler.OnDead -= Die;
        // Comes before the settings check, as removing an enemy who was never listed changes
        // nothing.
        _enemyProvider.DisableEnemy(this);
        if (BehaviourSettings is null) return;
        // The token goes back while the bot is still registered; the brain forgets him only
        // afterwards.
        Bot.ForceReturnToken();
        _brainProvider.Current.RemoveBot(Bot);
        Unit.Events.Unsubscribe<TakeDamageSignal>(TakeHit);
        if (_reactions is not null) _reactions.ReactionSwitchState -= ReactionSwitched;
    }

    private void BecomeTransparent()
    {
        // Layer and attribute are set together and undone together in BecomeSolid. CanWalk
        // compares the layer with the enemy layer, so he takes no tactic steps while transparent.
        UnitUtils.UseTransparentLayer(Unit.Body);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Spawning);
    }

    private void BecomeSolid()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Spawning);
        UnitUtils.RestoreLayer(Unit);
    }

    private void PickMovementTactic()
    {
        var tactics = BehaviourSettings?.MovementTactics;
        // Spawning and Attack hand null to the factory, as do missing settings. Only Wait and
        // ReadyToAttack draw a tactic by chance, so picking again in the same state may give a
        // different one.
        _movementStateMachine.SetState(_movementTacticsFactory.Build(_tactic switch
        {
            EnemyTactic.Wait => tactics?.GetRandomWaitTactic(_configProvider, World.Random),
            EnemyTactic.ReadyToAttack => tactics?.GetRandomReadyForAttackTactic(_configProvider, World.Random),
            _ => null,
        }));
    }

    /// <summary>An interrupting hit takes the attack token back, unless the bot keeps it.</summary>
    private void TakeHit(TakeDamageSignal hit)
    {
        if (!hit.IsInterrupt) return;
        if (Bot.HasToken.Value) _brainProvider.Current.ReturnToken(Bot.TryTakeBackToken());
        // The tree doesn't hear of the hit if the unit has the auto-block attribute, but the token
        // has been dealt with above either way.
        if (!Unit.State.Attributes.Has(UnitAttributesUtility.CanAutoMeleeBlock)) BehaviourProvider.TakeHit();
    }

    private void ReactionSwitched(IUnitReaction reaction, SkillStatus status)
    {
        // Only the start of a reaction matters here. While it lasts, CanWalk is false and keeps
        // WaitTacticLoop from moving him.
        if (status == SkillStatus.Running) _movementStateMachine.SetState(null);
    }

    /// <summary>
    /// Frees the token at the moment of death, without waiting for the object to be disabled.
    /// </summary>
    private void Die() => Bot.ForceReturnToken();
}
