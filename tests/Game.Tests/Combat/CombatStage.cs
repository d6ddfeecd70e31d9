/*
 * Builds the combat setting that the tests in this namespace share. The constructor first stores
 * the settings by type, then fills a container in which the stage itself serves as configuration,
 * game settings, brain provider and blow director, and finally listens to combat messages. Add
 * then makes a unit whose damage chains and managers come from that container, and Hit makes the
 * damage to send at it. What happens is read from the unit or from Heard, which collects messages
 * and finishing blows in order.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Game.Combat;
using Arena.Game.Combat.Blows;
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Levels.Brain;
using Arena.Game.Units.Conditions;

namespace Arena.Game.Tests.Combat;

/// <summary>Fighters with real chains, reactions and deaths. Their bodies, skins and skills do only as a test says.</summary>
internal sealed class CombatStage : IConfigProviderService, IGameSettingsConfiguration, IBotsBrainProvider, IBlowDirector
{
    private readonly Dictionary<Type, object> _settings = [];
    private readonly Container _container = new();

    public CombatStage()
    {
        Add(new UnitDamageSendersConfig
        {
            PlayerHandlers =
            [
                DamageSenderSelector.Of<CalculationsDamageSender>(), DamageSenderSelector.Of<FocusMultiplierDamageSender>(),
                DamageSenderSelector.Of<AttackPowerDamageSender>(), new("Unheard-of"), DamageSenderSelector.Of<HitDamageSender>(),
            ],
        });
        Add(new UnitDamageHandlersConfig { Handlers = Handlers });
        // Rules is the list that tests fill after the stage is built, and before they add the unit
        // that should follow the rules.
        Add(new CounterReactionsConfig { CounterReactions = Rules });
        Add(new CombatMessagesViewSettings { AvailableTypes = (CombatMessageType)511 });
        // Two ranges of focus: a multiplier of 2 up to one half and of 3 above it. HitTests counts
        // on the 3.
        Add(new FocusMultiplicationConfig { FocusMultiplications = [new(new(0, 0.5f), 2), new(new(0.5f, 1), 3)] });
        Add(Impact);

        _container.Instance(Arena.World);
        _container.Instance<ILogger>(Arena.Log);
        _container.Instance(this).AsInterfaces();
        _container.Instance<ISoundsManager>(Sounds);
        _container.Install(new CombatInstaller());
        // Given again once the installer has run: the "finish" entry in Heard appears only if the
        // stage is the director that the container hands out.
        _container.Instance<IBlowDirector>(this);
        Messages = _container.Resolve<ICombatMessagesReceiver>();
        // Tests compare these lines literally, as in "Player Enemy Damage 10": team of the sender,
        // team of the victim, kind, value.
        Messages.OnMessageReceived += message =>
            Heard.Add($"{message.Sender.Team} {message.Handler.Team} {message.Condition.CombatMessageType} {message.Value}");
    }

    public TestArena Arena { get; } = new();
    public FakeSounds Sounds { get; } = new();
    public ImpactEffectsSettings Impact { get; } = new() { EnemyDeadSlowMotionSettings = new() { Duration = 1 } };
    public ICombatMessagesReceiver Messages { get; }
    public List<string> Heard { get; } = [];
    public List<CounterReactionConfig> Rules { get; } = [];

    /// <summary>
    /// The order matters. HitTests hears the counter reactions to a hit before its damage signal,
    /// so CounterAttackHandler has to stay ahead of FireDamageEventHandler.
    /// </summary>
    public List<AbstractDamageHandlerBuilder> Handlers { get; } =
    [
        Step<CanTakeDamageHandler>(), Step<InterruptHandler>(), Step<StoreHitDataHandler>(),
        Step<SetDirectionHandler>(), Step<HitEffectHandler>(),
        Step<ImpactEffectsHandler>(), Step<SlowMotionEffectHandler>(), Step<SubtractHealthHandler>(),
        Step<CounterAttackHandler>(), Step<FireDamageEventHandler>(),
        Step<LaunchNextWhenInterruptHandler>(), Step<ReactionsQueueStartHandler>(),
        Step<KnockDownReactionStartHandler>(), Step<HitReactionStartHandler>(),
    ];

    public T Create<T>(params object[] arguments) where T : class => _container.Create<T>(arguments);

    /// <summary>
    /// Looks up by the exact type given to the private Add and throws if that type was not stored.
    /// The overload with a name ignores the name.
    /// </summary>
    public T Get<T>() where T : class => (T)_settings[typeof(T)];
    public T Get<T>(string name) where T : class => Get<T>();

    public FakeUnit Add(UnitType team, Vector3 position = default, int health = 100)
    {
        var unit = Arena.AddUnit(team, position, health);
        unit.Settings = new UnitSettings
        {
            CanTakeDamage = new UnitAttributesCondition(
                new AttributesCondition(UnitAttributesUtility.Invulnerable, AttributeConditionOperator.Excluded)),
            CanDamagePierce = new CanPierceDamageCondition(
                new DamageAttributeCondition(new("Piercing"), AttributeConditionOperator.Included)),
            CanRunSkill = new UnitAndCondition(),
            CanMove = new UnitAndCondition(),
        };
        unit.Object.Add(new CharacterController { Radius = 0.4f, Height = 1.8f });
        CombatManager combat = team == UnitType.Player ? new PlayerCombatManager() : new EnemyCombatManager();
        unit.CombatManager = combat;
        _container.Inject(combat);
        unit.Object.Add(combat);
        unit.DeathHandler = new EnemyDeathHandler(unit);
        combat.SetDamageHandler(_container.Create<DamageHandlerFactory>().CreateChain(unit));
        combat.SetDamageSender(_container.Create<DamageSendersFactory>().CreateChain(unit));
        combat.Build(
            new UnitReactionManager(_container.Resolve<IUnitReactionsFactory>(), unit), new FakeSkillsManager(), new NoPassiveSkills(),
            new CounterReactionsManager(unit), new NoTasks());
        combat.Initialize();
        return unit;
    }

    /// <summary>
    /// Without an inflictor the hit comes from nobody, and its message then names the victim's own
    /// team as the sender. The nested braces fill the objects that a new DamageObject already
    /// holds.
    /// </summary>
    public static DamageObject Hit(IUnit? inflictor, float damage, params ReadOnlySpan<DamageAttribute> attributes) => new()
    {
        Data = { Damage = damage, Attributes = [.. attributes] },
        TemporaryData = { Inflictor = inflictor },
        Collider = new(1.5f, 1, 0.8f),
    };

    private void Add<T>(T settings) where T : class => _settings.Add(typeof(T), settings);

    private static DamageHandlerBuilder<T> Step<T>() where T : class, IDamageHandler => new();

    float IGameSettingsConfiguration.SlowMotionDuration => 0.3f;
    int IGameSettingsConfiguration.ShowInterstitialsOnLevel => 0;
    bool IGameSettingsConfiguration.ShowInterstitialsBeforeLevelCompletion => false;
    float IGameSettingsConfiguration.NextStageTriggerDistance => 0;
    int IGameSettingsConfiguration.LoyalPassConversionLevel => 0;

    /// <summary>
    /// A test that asks for a brain fails loudly here.
    /// </summary>
    IBotsBrain IBotsBrainProvider.Current => throw new NotSupportedException();

    void IBotsBrainProvider.Reset()
    {
    }

    void IBlowDirector.Strike(IUnit victim, DamageObject damage)
    {
    }

    void IBlowDirector.Finish(IUnit victim, DamageObject damage) => Heard.Add("finish");
}
