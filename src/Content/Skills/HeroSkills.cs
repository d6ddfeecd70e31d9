using Arena.Content.Interface;
using Arena.Game.Combat.Reactions;
using Arena.Game.Skills;
using Arena.Game.Skills.Passive;
using Arena.Game.Skills.Usage;

namespace Arena.Content.Skills;

/// <summary>What a hero can do from the start, and what each skill that the player obtains is worth.</summary>
/// <param name="combo">His attack.</param>
/// <param name="evade">Breaks off every attack; a blow that is asked for meanwhile follows it.</param>
internal sealed class HeroSkills(ActiveSkillModel combo, ActiveSkillModel evade)
{
    private readonly List<DecodedSkill> _obtained = [];
    private readonly List<UnitCounterReactionConfig> _answers = [];

    // Of one family, what was obtained last is tried first.
    private readonly List<ActiveSkillModel> _models = [combo, evade];

    public HeroSkills Obtained(SkillId id, ActiveSkillModel model)
    {
        _models.Insert(0, model);
        return Add(id, new() { ActiveSkills = [model] });
    }

    public HeroSkills Obtained(SkillId id, PassiveSkillModel model) => Add(id, new() { PassiveSkills = [model] });

    /// <param name="canAnswer">The mark that the rule for this answer asks for.</param>
    public HeroSkills Obtained(SkillId id, UnitCounterReactionConfig answer, UnitAttribute canAnswer)
    {
        _answers.Add(answer);
        return Obtained(id, Passives.Answer(id, answer.CounterReaction, canAnswer));
    }

    public UnitSkillsDecoder GiveTo(UnitPreset preset)
    {
        preset.Skills.CounterReactions = new() { CounterReactions = _answers };
        preset.Skills.ActiveSkills = [new(combo), new(evade)];
        return new()
        {
            Preset = preset,
            Decoder = new() { AssetName = $"{preset} skills", DecodedSkills = _obtained },
            ActiveSkillsSequence = Rules(),
            ActiveSkillsResources = new()
            {
                ResourcesList = [.. Families.Select(family =>
                new SkillResource(family.First(), PictureBook.Find($"Button.{family.Key}")))]
            },
        };
    }

    private IEnumerable<IGrouping<string, ActiveSkillModel>> Families => _models.GroupBy(model => model.SkillFamily);

    private ActiveSkillsUsageSequence Rules()
    {
        ActiveSkillModel[] attacks = [.. _models.Where(model => model.SkillFamily == combo.SkillFamily)];
        ActiveSkillModel[] evades = [.. _models.Where(model => model.SkillFamily == evade.SkillFamily)];
        ActiveSkillModel[] answers =
            [.. _answers.SelectMany(answer => answer.Reactions).OfType<ActiveSkillReactionData>().Select(answer => answer.Skill)];
        return new()
        {
            SkillsExecutionOrderByFamily = [.. Families.Select(family => new SkillUsageSequence(family.Key, [.. family]))],
            SkillRunsAsSequence = [.. evades.Concat(answers).Select(running => new SkillSequenceRule(running, attacks))],
            SkillInterruptors = [.. attacks.Concat(answers).Select(running => new SkillSequenceRule(running, evades))],
        };
    }

    private HeroSkills Add(SkillId id, SkillsStorage worth)
    {
        _obtained.Add(new(id, worth));
        return this;
    }
}
