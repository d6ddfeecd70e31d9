namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Where the nodes of a skill tree stand: tiers from left to right, and each tier from the bottom up.</summary>
public sealed record SkillTreeLayout
{
    public float InitialHorizontalOffset { get; init; }

    /// <summary>Between tiers of different sizes.</summary>
    public float HorizontalOffset1 { get; init; }

    /// <summary>Between tiers of the same size.</summary>
    public float HorizontalOffset2 { get; init; }

    /// <summary>Before and after a tier of three skills.</summary>
    public float HorizontalOffset3 { get; init; }

    /// <summary>From the lowest node to the highest.</summary>
    public float VerticalLimit { get; init; }

    /// <summary>Every skill with its place, tier by tier.</summary>
    public IEnumerable<(SkillViewModel Skill, Vector2 Position)> Arrange(IReadOnlyList<IReadOnlyList<SkillViewModel>> tiers)
    {
        var x = InitialHorizontalOffset;
        List<(SkillViewModel Skill, Vector2 Position)> previous = [];
        foreach (var tier in tiers)
        {
            if (tier.Count == 0) throw new InvalidOperationException("Tier must have at least 1 skill");
            if (previous.Count > 0) x += OffsetBetween(previous.Count, tier.Count);
            var isSpread = previous.Count <= 1 || tier.Count == tiers.Max(other => other.Count);
            previous = [.. tier.Select((skill, index) => (skill, new Vector2(x, HeightOf(skill, index))))];
            foreach (var slot in previous) yield return slot;

            float HeightOf(SkillViewModel skill, int index)
            {
                if (tier.Count == 1) return 0;
                if (isSpread) return VerticalLimit * (index / (tier.Count - 1f) - 0.5f);
                return previous.Where(slot => slot.Skill.ChildrenSkills.Contains(skill.SkillId.Value)).Average(slot => slot.Position.Y);
            }
        }
    }

    private float OffsetBetween(int size, int nextSize) =>
        size == 3 || nextSize == 3 ? HorizontalOffset3 : size == nextSize ? HorizontalOffset2 : HorizontalOffset1;
}
