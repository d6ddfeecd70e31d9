using Arena.Content.Interface;
using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Passive;
using Arena.Game.Skills.Usage;

namespace Arena.Content.Heroes;

/// <summary>Turns the abilities of a hero and of his skills into the tables that the skill managers read.</summary>
internal sealed class Moveset
{
    private readonly IReadOnlyList<Ability> _base;
    private readonly List<(SkillId Id, IReadOnlyList<Ability> Abilities)> _onSale;
    private readonly List<UnitCounterReactionConfig> _counterReactions;

    // In the order in which a button tries them.
    private readonly List<ActiveAbility> _active;

    public Moveset(HeroDefinition hero)
    {
        _base = hero.Abilities();
        _onSale = [.. hero.Skills.Select(skill => (skill.Id, skill.Abilities()))];
        List<Ability> all = [.. Enumerable.Reverse(_onSale).SelectMany(skill => skill.Abilities), .. _base];
        _counterReactions = [.. all.OfType<PassiveAbility>().Select(passive => passive.CounterReaction)
            .OfType<UnitCounterReactionConfig>()];
        _active = [.. all.OfType<ActiveAbility>().DistinctBy(active => active.Model.SkillName)
            .OrderBy(active => !active.IsFromWeapon).ThenBy(active => !active.IsOpener)];
    }

    public SkillsList BaseSkills => new()
    {
        ActiveSkills = [.. ActiveModels(_base).Select(model => new ActiveSkillContainer(model))],
        PassiveSkills = [new Engagement { Key = "engagement" }, new Reflexes { Key = "reflexes" }, .. PassiveModels(_base)],
        CounterReactions = new() { CounterReactions = _counterReactions },
    };

    private IEnumerable<IGrouping<string, ActiveAbility>> Buttons =>
        _active.Where(active => active.IsOnButton).GroupBy(active => active.Model.SkillFamily);

    /// <summary>Skills that answer a hit are on no button. The player may evade out of them, or go on with a blow.</summary>
    private IEnumerable<ActiveAbility> CounterSkills =>
        _counterReactions.SelectMany(counter => counter.Reactions).OfType<ActiveSkillReactionData>()
            .Select(reaction => new ActiveAbility(reaction.Skill) { FollowedBy = [SkillFamilies.Attack] });

    public UnitSkillsDecoder DecoderFor(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new()
        {
            AssetName = $"{preset} skills",
            DecodedSkills = [.. _onSale.Select(skill => new DecodedSkill(skill.Id, StorageOf(skill.Abilities)))],
        },
        ActiveSkillsSequence = new()
        {
            SkillsExecutionOrderByFamily = [.. Buttons.Select(UsageOrder)],
            SkillRunsAsSequence = Rules(running => running.FollowedBy, isExcluded: ReferenceEquals),
            SkillInterruptors = Rules(running => running.InterruptedBy, isExcluded: IsSamePress),
        },
        ActiveSkillsResources = new()
        {
            ResourcesList = [.. Buttons.Select(button => new SkillResource(button.First().Model, IconOf(button.Key)))],
        },
    };

    private static Sprite IconOf(string family) => PictureBook.Find(ButtonPress.IconOf(family));

    private static SkillUsageSequence UsageOrder(IGrouping<string, ActiveAbility> button) =>
        new(button.Key, [.. button.Where(active => !active.TakesTurns).Select(active => active.Model)])
        {
            RandomSequence =
            [
                .. button.Where(active => active.TakesTurns).Select(active => active.Model)
                    .GroupBy(model => model.UseButtonTrigger).Select(group => new SkillUsageSequence.RandomSkillsSequence([.. group])),
            ],
        };

    private List<SkillSequenceRule> Rules(
        Func<ActiveAbility, IReadOnlyList<string>> families, Func<ActiveSkillModel, ActiveSkillModel, bool> isExcluded) =>
    [
        .. _active.Concat(CounterSkills).Where(running => families(running).Count > 0).Select(running => new SkillSequenceRule(
            running.Model,
            [.. Buttons.Where(button => families(running).Contains(button.Key)).SelectMany(button => button)
                .Where(next => !next.IsOpener && !isExcluded(next.Model, running.Model)).Select(next => next.Model)])),
    ];

    /// <summary>Such a press belongs to the running skill.</summary>
    private static bool IsSamePress(ActiveSkillModel next, ActiveSkillModel running) =>
        next.SkillFamily == running.SkillFamily && next.UseButtonTrigger == running.UseButtonTrigger;

    private static SkillsStorage StorageOf(IReadOnlyList<Ability> abilities) =>
        new() { ActiveSkills = [.. ActiveModels(abilities)], PassiveSkills = [.. PassiveModels(abilities)] };

    private static IEnumerable<ActiveSkillModel> ActiveModels(IEnumerable<Ability> abilities) =>
        abilities.OfType<ActiveAbility>().Where(active => !active.IsFromWeapon).Select(active => active.Model);

    private static IEnumerable<PassiveSkillModel> PassiveModels(IEnumerable<Ability> abilities) =>
        abilities.OfType<PassiveAbility>().Select(passive => passive.Model);
}
