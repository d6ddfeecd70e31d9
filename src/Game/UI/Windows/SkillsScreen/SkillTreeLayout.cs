namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Where the nodes of a skill tree stand: tiers from left to right, and each tier from the bottom up.</summary>
public sealed record SkillTreeLayout
{
    /// <summary>A line that passes a tier needs less room there than a skill.</summary>
    private const float RoomOfLine = 0.5f;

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
    public IReadOnlyList<SkillPlace> Arrange(IReadOnlyList<IReadOnlyList<SkillViewModel>> tiers)
    {
        var x = InitialHorizontalOffset;
        var columns = WithPassingLines(tiers);
        var places = new List<SkillPlace>();
        List<SkillPlace> previous = [];
        foreach (var (tier, column) in tiers.Zip(columns))
        {
            if (tier.Count == 0) throw new InvalidOperationException("Tier must have at least 1 skill");
            if (previous.Count > 0) x += OffsetBetween(previous.Count, column.Count);
            var isSpread = column.Count == 1 || previous.Count <= 1 || column.Count == columns.Max(other => other.Count);
            var rooms = column.ConvertAll(skill => tier.Contains(skill) ? 1 : RoomOfLine);
            var heights = isSpread ? Spread(rooms, VerticalLimit) : KeepApart(column.ConvertAll(MeanOfParents), rooms);
            previous = [.. column.Select((skill, index) => new SkillPlace(
                skill, new(x, heights[index]), previous.Find(place => place.Skill == skill)))];
            places.AddRange(previous.Where(place => tier.Contains(place.Skill)));
        }

        return places;

        float MeanOfParents(SkillViewModel skill) => previous
            .Where(place => place.Skill == skill || place.Skill.ChildrenSkills.Contains(skill.SkillId.Value))
            .Average(place => place.Position.Y);
    }

    /// <summary>
    /// The skill to which a line leads past a tier has a place there as well, for the line: otherwise it would run beneath others.
    /// </summary>
    private static List<List<SkillViewModel>> WithPassingLines(IReadOnlyList<IReadOnlyList<SkillViewModel>> tiers)
    {
        var columns = new List<List<SkillViewModel>>();
        foreach (var tier in tiers)
            columns.Add([.. columns.Count == 0 ? tier : columns[^1].SelectMany(LeadsTo).Union(tier)]);
        return columns;

        IEnumerable<SkillViewModel> LeadsTo(SkillViewModel skill) =>
            tiers[columns.Count - 1].Contains(skill)
                ? skill.ChildrenSkills.SelectMany(child => tiers.SelectMany(tier => tier).Where(other => other.SkillId.Value == child))
                : [skill];
    }

    /// <param name="rooms">What each needs, in relation to the others.</param>
    /// <param name="range">From the lowest to the highest.</param>
    /// <param name="middle">Of the range.</param>
    private static List<float> Spread(List<float> rooms, float range, float middle = 0)
    {
        if (rooms.Count == 1) return [middle];
        var heights = new List<float> { 0 };
        for (var i = 1; i < rooms.Count; i++) heights.Add(heights[^1] + (rooms[i - 1] + rooms[i]) / 2);
        return heights.ConvertAll(height => middle + range * (height / heights[^1] - 0.5f));
    }

    /// <summary>Skills with the same parents would lie one over another.</summary>
    private List<float> KeepApart(List<float> heights, List<float> rooms)
    {
        var distance = VerticalLimit / 3;
        if (heights.Zip(heights.Skip(1)).All(pair => pair.Second - pair.First >= distance)) return heights;
        var range = Math.Min(VerticalLimit, distance * (heights.Count - 1));
        var room = (VerticalLimit - range) / 2;
        return Spread(rooms, range, Math.Clamp(heights.Average(), -room, room));
    }

    private float OffsetBetween(int size, int nextSize) =>
        size == 3 || nextSize == 3 ? HorizontalOffset3 : size == nextSize ? HorizontalOffset2 : HorizontalOffset1;
}
