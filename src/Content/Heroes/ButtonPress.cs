namespace Arena.Content.Heroes;

/// <summary>One step of the input that starts a skill.</summary>
/// <param name="Family">The button, named by its family of skills.</param>
/// <param name="IsHold">Held down rather than tapped.</param>
/// <param name="Count">So many times in a row.</param>
public sealed record ButtonPress(string Family, bool IsHold, int Count)
{
    public static ButtonPress Tap(string family, int count = 1) => new(family, IsHold: false, count);

    public static ButtonPress Hold(string family) => new(family, IsHold: true, Count: 1);

    public static string IconOf(string family) => $"Button.{family}";

    public SkillComboItemData ToComboItem() =>
        new(IsHold ? SkillComboItemData.ComboType.Hold : SkillComboItemData.ComboType.Tap, new(IconOf(Family)), Count);
}
