namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Where a skill stands in its tree, or where lines to it pass a tier before.</summary>
/// <param name="skill">Stands at the last of its places.</param>
/// <param name="position">Of its node, or of the lines' bend.</param>
/// <param name="bend">In the tier before, for lines from farther off.</param>
public sealed class SkillPlace(SkillViewModel skill, Vector2 position, SkillPlace? bend)
{
    public SkillViewModel Skill => skill;
    public Vector2 Position => position;

    /// <summary>Where the last straight part of the line from this parent begins.</summary>
    public SkillPlace ComingFrom(SkillPlace parent) => bend is not null && bend.Position.X > parent.Position.X ? bend : parent;
}
