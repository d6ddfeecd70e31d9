using static Arena.Common.Metagame.Core.SkillComboItemData;

namespace Arena.Content.Progress.Skills;

/// <summary>What to press for a skill, as the skills screen shows it. Skills that work by themselves have nothing to press.</summary>
internal static class SkillButtons
{
    public const string Attack = "Button.Attack";
    public const string Evade = "Button.Evade";
    public const string Gadget = "Button.Gadget";
    public const string Power = "Button.Power";
    public const string Ultimate = "Button.Ultimate";

    public static SkillComboItemData Tap(string button, int count = 1) => new(ComboType.Tap, new(button), count);
    public static SkillComboItemData Hold(string button) => new(ComboType.Hold, new(button), count: 1);
}
