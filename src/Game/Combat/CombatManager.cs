using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Objects;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Game.Combat;

public abstract class CombatManager : UnitComponent, ICombatManager, IFixedUpdate
{
    private readonly Collider[] _hitColliders = new Collider[10];
    private ICombatMessagesReceiver _messagesReceiver = null!;
    private UnitDamageHandler? _damageHandler;
    private UnitDamageSender? _damageSender;
    private LayerMask _hitLayers;

    // Set by Build, before the unit is ever switched on.
    public IActiveSkillsManager ActiveSkills { get; private set; } = null!;
    public IPassiveSkillsManager PassiveSkills { get; private set; } = null!;
    public IUnitReactionManager ReactionManager { get; private set; } = null!;
    public ICounterReactionsManager CounterReactions { get; private set; } = null!;
    public ISkillTaskManager SkillTaskManager { get; private set; } = null!;

    public abstract IReadOnlyList<IUnit> EnemyAround { get; }

    public void Construct(ICombatMessagesReceiver messagesReceiver) => _messagesReceiver = messagesReceiver;

    public void SetDamageHandler(UnitDamageHandler receiver) => _damageHandler = receiver;
    public void SetDamageSender(UnitDamageSender sender) => _damageSender = sender;

    public void Build(
        IUnitReactionManager reactionManager, IActiveSkillsManager activeSkills, IPassiveSkillsManager passiveSkills,
        ICounterReactionsManager counterReactions, ISkillTaskManager taskManager)
    {
        PassiveSkills?.Clear();
        ActiveSkills?.Clear();
        ReactionManager?.InterruptAll();
        ReactionManager = reactionManager;
        ActiveSkills = activeSkills;
        PassiveSkills = passiveSkills;
        CounterReactions = counterReactions;
        SkillTaskManager = taskManager;
        counterReactions.Initialize();
    }

    public void Initialize()
    {
        SkillTaskManager?.Initialize();
        PassiveSkills?.Initialize();
        ActiveSkills?.Initialize();
        _hitLayers = Unit.Team == UnitType.Enemy
            ? World.Layers.Mask(ArenaLayers.Player, ArenaLayers.SkillUsing, ArenaLayers.DestroyableObject)
            : World.Layers.Mask(ArenaLayers.Enemy, ArenaLayers.DestroyableObject);
    }

    public void TakeHit(DamageObject receivedDamage)
    {
        _damageHandler?.TakeHit(new(receivedDamage));
        Unit.SettleDeath();
    }

    public void SendDamage(DamageObject damage, IReadOnlyList<IUnit> units) => _damageSender?.SendDamage(damage, units);

    public IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg) => TrySendDamage(dmg, Unit.Body.Position);

    public IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg, Vector3 position)
    {
        var hit = new DamageObject(dmg) { TemporaryData = { Inflictor = Unit } };
        if (Object.Get<DamageViewUtility>() is { } view) view.SetAttack(hit);
        var targets = FindTargets(hit, position);
        if (targets.Count > 0) SendDamage(hit, targets);
        else _messagesReceiver.BuildMessage(Unit, Unit, CombatMessageType.Miss, 0);

        // A friend who flies or leaps by may be among them.
        if (!targets.Exists(target => target.Team != Unit.Team)) TellMissed(hit, position);
        return targets;
    }

    public void TellMissed(DamageObject damage, Vector3 place)
    {
        var enemies = EnemyAround;
        for (var i = 0; i < enemies.Count; i++) enemies[i].Events.Fire(new AttackMissedSignal(damage, place));
    }

    public bool CanInterrupt(int priority) => ActiveSkills.ActiveSkill?.TryInterrupt(priority) ?? true;

    public void StartReactions(params UnitReactionData[] reactionsData) => ReactionManager.TryStart(reactionsData);

    public void FixedUpdate(float deltaTime)
    {
        if (Unit.IsActive) PassiveSkills?.Tick(deltaTime);
    }

    /// <summary>Active skills end by themselves when their body is gone.</summary>
    protected override void OnDestroyed()
    {
        PassiveSkills?.Clear();
        ReactionManager?.InterruptAll();
    }

    /// <summary>Whatever can be hit and is no unit takes the hit right here: it plays no part in what follows.</summary>
    private List<IUnit> FindTargets(DamageObject hit, Vector3 position)
    {
        var body = Unit.Body;
        var scale = body.Transform.LocalScale.X;
        var center = hit.Collider.GetPosition(position, scale, body.Forward);
        var count = World.Physics.OverlapBox(center, hit.Collider.GetSize(scale) / 2, _hitLayers, _hitColliders);
        var targets = new List<IUnit>(count);
        for (var i = 0; i < count; i++)
        {
            var found = _hitColliders[i].Object;
            if (found.Get<IUnit>() is not { } target) found.Get<IDamagable>()?.TakeHit(hit);
            else if (target != Unit) targets.Add(target);
        }

        return targets;
    }
}
