using System.Numerics;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Clips;
using Arena.Engine.Reactive;
using Arena.Engine.Scenes;
using Arena.Game.Services;
using Arena.Game.Units;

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
        Initialize();
    }
}
