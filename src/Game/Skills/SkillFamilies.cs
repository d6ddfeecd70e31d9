namespace Arena.Game.Skills;

/// <summary>The families that the game itself asks for. Content names others as it likes.</summary>
public static class SkillFamilies
{
    public const string Attack = "Attack";
    public const string Ultimate = "Ultimate";
    public const string Interaction = "Interaction";
}
