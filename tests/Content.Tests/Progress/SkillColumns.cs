using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Content.Tests.Progress;

/// <summary>
/// Lays a skill tree out as the skills screen does: each column holds the children of the one before. A column as high as the highest,
/// or behind a single skill, is spread evenly; in any other a skill stands halfway between its parents.
/// </summary>
internal static class SkillColumns
{
    private const int MostColumns = 10;

    /// <summary>How high a node is, as a share of the way from the lowest to the highest.</summary>
    private const float NodeHeight = 0.3f;

    public static List<List<SkillConfig>> Of(IReadOnlyList<SkillConfig> skills)
    {
        var children = skills.SelectMany(skill => skill.UnlockSkills).ToHashSet();
        List<List<SkillConfig>> columns = [[Assert.Single(skills, skill => !children.Contains(skill.Id))]];
        while (ChildrenOf(columns[^1], skills) is { Count: > 0 } next)
        {
            columns.Add(next);
            Assert.True(columns.Count <= MostColumns, "Some skills open each other in a circle.");
        }

        Assert.Distinct(columns.SelectMany(column => column).Select(skill => skill.Id.ToString()));
        AssertNoneHidesAnother(columns);
        return columns;
    }

    private static List<SkillConfig> ChildrenOf(List<SkillConfig> column, IReadOnlyList<SkillConfig> skills) =>
        [.. column.SelectMany(skill => skill.UnlockSkills).Distinct().Select(id => Assert.Single(skills, skill => skill.Id == id))];

    private static void AssertNoneHidesAnother(List<List<SkillConfig>> columns)
    {
        var highest = columns.Max(column => column.Count);
        var heights = new Dictionary<SkillConfig, float>();
        for (var i = 0; i < columns.Count; i++)
        {
            var column = columns[i];
            var isEven = column.Count == highest || i == 0 || columns[i - 1].Count == 1;
            for (var row = 0; row < column.Count; row++)
            {
                heights[column[row]] = column.Count == 1 ? 0
                    : isEven ? row / (column.Count - 1f) - 0.5f
                    : columns[i - 1].Where(parent => parent.UnlockSkills.Contains(column[row].Id)).Average(parent => heights[parent]);
            }

            var ordered = column.Select(skill => heights[skill]).Order().ToList();
            Assert.All(ordered.Zip(ordered.Skip(1), (lower, upper) => upper - lower), gap => Assert.InRange(gap, NodeHeight, 1));
        }
    }
}
