namespace Arena.Common.Metagame.Core;

/// <summary>One step of the input that starts a skill, as the skills screen shows it.</summary>
public sealed class SkillComboItemData(SkillComboItemData.ComboType type, SpriteAssetId iconId, int count)
{
    public ComboType Type { get; private set; } = type;
    public SpriteAssetId IconId { get; private set; } = iconId;

    /// <summary>How many times the step repeats.</summary>
    public int Count { get; private set; } = count;

    public enum ComboType
    {
        Tap = 0,
        Hold = 1,
    }
}
