namespace Arena.Game.Skills.Usage;

/// <summary>How the buttons of a hero choose among his skills.</summary>
public sealed class ActiveSkillsUsageSequence : AuthoredAsset
{
    /// <summary>What a button tries, one entry for each family.</summary>
    public List<SkillUsageSequence> SkillsExecutionOrderByFamily { get; set; } = [];

    /// <summary>What may be asked for while a skill runs, to follow it.</summary>
    public List<SkillSequenceRule> SkillRunsAsSequence { get; set; } = [];

    /// <summary>What breaks off a running skill.</summary>
    public List<SkillSequenceRule> SkillInterruptors { get; set; } = [];

    public SkillUsageSequence? GetSequence(string familyName) =>
        SkillsExecutionOrderByFamily.Find(sequence => sequence.SkillFamily == familyName);

    public IReadOnlyList<ActiveSkillModel>? GetAvailableSkillsForSequence(string activeSkillName) =>
        Find(SkillRunsAsSequence, activeSkillName);

    public IReadOnlyList<ActiveSkillModel>? GetAvailableSkillsForInterruption(string activeSkillName) =>
        Find(SkillInterruptors, activeSkillName);

    private static IReadOnlyList<ActiveSkillModel>? Find(List<SkillSequenceRule> rules, string activeSkillName)
    {
        foreach (var rule in rules)
            if (rule.Skill.SkillName == activeSkillName)
                return rule.NextAvailableSkills;
        return null;
    }
}

/// <summary>Tried in their order: first the groups, which take turns within themselves, then the rest.</summary>
public sealed record SkillUsageSequence(string SkillFamily, params IReadOnlyList<ActiveSkillModel> Sequence)
{
    public IReadOnlyList<RandomSkillsSequence> RandomSequence { get; init; } = [];

    /// <summary>Skills that take turns. Their working order is kept in <see cref="SkillRotations"/>.</summary>
    public sealed record RandomSkillsSequence(IReadOnlyList<ActiveSkillModel> Sequence);
}

/// <summary>Only the first rule for a skill counts.</summary>
public sealed record SkillSequenceRule(ActiveSkillModel Skill, params IReadOnlyList<ActiveSkillModel> NextAvailableSkills);
