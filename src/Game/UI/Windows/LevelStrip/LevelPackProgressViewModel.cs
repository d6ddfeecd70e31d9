/*
 * Holds what the level strip's pack progress shows: a growing list of indicators, a location's
 * phrase key and the next scene's picture. The attributes name the LevelPackProgressView members
 * that receive them; for indicators that is AddIndicator.
 */
namespace Arena.Game.UI.Windows.LevelStrip;

public sealed class LevelPackProgressViewModel : ComponentViewModelBase
{
    [CollectionBinding(nameof(LevelPackProgressView.AddIndicator))]
    public IReactiveCollection<LevelPackProgressIndicatorViewModel> Indicators { get; } =
        new ReactiveCollection<LevelPackProgressIndicatorViewModel>();

    /// <summary>A phrase key.</summary>
    [DataBinding(nameof(LevelPackProgressView.LocationName))]
    public IReactiveProperty<string> LocationName { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(LevelPackProgressView.NextScene))]
    public IReactiveProperty<Sprite?> NextScene { get; } = new ReactiveProperty<Sprite?>(null);
}
