using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Senders;
using Arena.Game.Skills.Passive;
using Arena.Game.Skills.Usage;

namespace Arena.Game.Skills;

public sealed class UnitManagersFactory(
    Container container, IConfigProviderService configProvider, ISkillService skillService, SkillRotations rotations)
    : IUnitManagersFactory
{
    private readonly DamageHandlerFactory _handlers = new(container, configProvider);
    private readonly DamageSendersFactory _senders = new(container, configProvider);
    private readonly Makers _enemy = new(new EnemyActiveSkillsManagerFactory(), new EnemyPassiveSkillsManagerFactory());
    private readonly Makers _player = new(
        new PlayerActiveSkillsManagerFactory(configProvider, skillService),
        new PlayerPassiveSkillsManagerFactory(configProvider, skillService));

    public void Build(UnitPreset preset, IUnit unit)
    {
        var combat = unit.CombatManager;
        (combat.SkillTaskManager as IDisposable)?.Dispose();

        var makers = unit.Team == UnitType.Enemy ? _enemy : _player;
        var reactions = container.Create<UnitReactionManager>(unit);
        var activeSkills = makers.ActiveSkills.Create(unit, preset, container);
        var passiveSkills = makers.PassiveSkills.Create(unit, preset);
        var counterReactions = new CounterReactionsManager(unit);
        foreach (var reaction in preset.Skills.CounterReactions?.CounterReactions ?? []) counterReactions.Add(reaction);

        combat.SetDamageHandler(_handlers.CreateChain(unit));
        combat.SetDamageSender(_senders.CreateChain(unit));
        combat.Build(reactions, activeSkills, passiveSkills, counterReactions, CreateTaskManager(unit, preset, activeSkills));
    }

    private ISkillTaskManager CreateTaskManager(IUnit unit, UnitPreset preset, IActiveSkillsManager activeSkills)
    {
        var baseSkills = preset.Skills.ActiveSkills.Select(entry => entry.SkillModel);
        if (unit.Team == UnitType.Enemy) return new EnemySkillTaskManager(unit, activeSkills, baseSkills);
        var sequence = configProvider.Get<UnitsSkillsDictionary>().GetDecoder(unit.Stats.Preset).ActiveSkillsSequence;
        return new PlayerSkillTaskManager(unit, activeSkills, baseSkills, sequence, rotations, configProvider);
    }

    private sealed record Makers(IActiveSkillsManagerFactory ActiveSkills, IPassiveSkillsManagerFactory PassiveSkills);
}
