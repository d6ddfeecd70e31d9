namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Where a skill stands in its tree.</summary>
/// <param name="Skill">Has one place.</param>
/// <param name="Position">Of its node.</param>
/// <param name="Bends">Where lines from farther off pass the tiers between, from left to right.</param>
public sealed record SkillPlace(SkillViewModel Skill, Vector2 Position, IReadOnlyList<Vector2> Bends)
{
    /// <summary>The straight parts of the line that leads here.</summary>
    public IEnumerable<(Vector2 From, Vector2 To)> LineFrom(SkillPlace parent)
    {
        Vector2[] points = [parent.Position, .. Bends.Where(bend => bend.X > parent.Position.X), Position];
        return points.Zip(points.Skip(1));
    }
}
