using System.Numerics;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Clips;
using Arena.Engine.Reactive;
using Arena.Engine.Scenes;
using Arena.Game.Services;
using Arena.Game.Units;

namespace Arena.Game.UI.Views.Badges;

public enum VisualNotificationStyle
{
    /// <summary>Shows how many there are.</summary>
    Count,

    /// <summary>Only says that there is something.</summary>
    Info,
}

public sealed class VisualNotificationKeyView : AbstractVisualNotificationView
{
    public List<string> Selectors { get; set; } = [];

    protected override IReadOnlyList<string> Keys => Selectors;
}
