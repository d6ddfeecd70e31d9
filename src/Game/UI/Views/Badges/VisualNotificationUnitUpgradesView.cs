/*
 * Ties a badge to the counters of one hero, one under its id and one under its skills key.
 */
namespace Arena.Game.UI.Views.Badges;

/// <summary>Counts what one hero could be given.</summary>
public sealed class VisualNotificationUnitUpgradesView : AbstractVisualNotificationView
{
    public UnitPreset? Preset { get; set; }

    protected override IReadOnlyList<string> Keys =>
        Preset is null ? [] : [$"{Preset.Id}", VisualNotificationsList.SkillsOf($"{Preset.Id}")];

    public void SetUnit(UnitPreset unit)
    {
        Preset = unit;
        // Keys is built from Preset, so the preset must be set before this.
        Initialize();
    }
}
