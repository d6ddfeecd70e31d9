using Arena.Game.Levels;
using Arena.Game.Units.Signals;

namespace Arena.Game.Units;

public sealed class UnitFactory(
    Container container, IConfigProviderService configProvider, ICurrentLevelService currentLevelService,
    IEnemyConfiguration enemyConfiguration, ICharacterProvider characterProvider,
    IDefaultCharacterSkinSetConfiguration defaultSkins, ICharacterSkinSetConfig characterSkins,
    IUnitManagersFactory managersFactory) : IUnitFactory
{
    private int _unitIndex = 1;

    public event Action<IUnit>? OnSpawnUnit;

    public IUnit? Player { get; private set; }

    public IUnit CreateUnit(UnitPreset preset, Vector3 position, bool isBot)
    {
        var skin = isBot ? SkinOfEnemy(preset) : SkinOfHero(preset);
        var unit = Instantiate(preset, isBot ? UnitType.Enemy : UnitType.Player);
        var body = unit.Body.Transform;
        if (isBot)
        {
            body.Object.Name = $"Enemy({_unitIndex++})_{skin.Template.Name}";
            body.Object.Get<EnemyController>()?.SetSettings(preset.Behaviour);
        }

        InitUnitStats(preset, unit);
        InitUnitSkillsManagers(preset, unit);
        body.Position = position;
        unit.SetSkin(container, skin);
        unit.Animator.SetStyles(preset.IdleStyle, preset.IdleSpecial, preset.MoveStyle);
        if (!isBot) Player = unit;
        unit.Initialize(preset);
        OnSpawnUnit?.Invoke(unit);
        return unit;
    }

    public void InitUnitSkillsManagers(UnitPreset preset, IUnit unit) => managersFactory.Build(preset, unit);

    public void InitUnitStats(UnitPreset preset, IUnit unit) =>
        unit.Stats.InitStats(preset, LevelStatsOf(preset.Id, unit.Team), unit.Team);

    /// <summary>Each unit has a container of its own below the game's, and in it what belongs to nobody else.</summary>
    private AbstractUnit Instantiate(UnitPreset preset, UnitType team)
    {
        var templates = configProvider.Get<UnitTemplatesSettings>();
        var ownContainer = container.CreateChild();
        ownContainer.Instance(configProvider.Get<UnitSettings>()).As<IUnitSettings>();
        ownContainer.Instance(LevelStatsOf(preset.Id, team));
        ownContainer.Single<UnitState>().As<IUnitState>();
        ownContainer.Single<UnitEventBus>().As<IUnitEventBus>();
        var unit = ownContainer.Build<AbstractUnit>(team == UnitType.Enemy ? templates.EnemyTemplate : templates.PlayerTemplate);
        unit.Team = team;
        return unit;
    }

    private IUnitLevelStatsProvider LevelStatsOf(UnitId id, UnitType team) => team == UnitType.Enemy
        ? new EnemyUnitLevelStatsProvider(id, enemyConfiguration, currentLevelService)
        : new PlayerUnitLevelStatsProvider(characterProvider.Get((CharacterId)id));

    private static Skin SkinOfEnemy(UnitPreset preset) =>
        preset.Skin ?? throw new ConfigurationException($"The unit '{preset.Id}' has no skin. Give its preset one.");

    private Skin SkinOfHero(UnitPreset preset) =>
        characterSkins.GetCharacterSkinConfig(defaultSkins.GetDefaultCharacterSkin((CharacterId)preset.Id)).Skin;
}
