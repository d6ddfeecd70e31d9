/*
 * Holds the state, number and picture of one level; the strip's mediator fills them and the
 * bindings pass them on.
 */
namespace Arena.Game.UI.Windows.LevelStrip;

public sealed class LevelPackProgressIndicatorViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(LevelPackProgressIndicatorView.State))]
    public IReactiveProperty<LevelIndicatorState> IndicatorState { get; } = new ReactiveProperty<LevelIndicatorState>(default);

    [DataBinding(nameof(LevelPackProgressIndicatorView.LevelNumber))]
    public IReactiveProperty<int> LevelNumber { get; } = new ReactiveProperty<int>(0);

    /// <summary>
    /// Set only when there is a picture, so a reused indicator can still hold an earlier one.
    /// </summary>
    [DataBinding(nameof(LevelPackProgressIndicatorView.LevelImage))]
    public IReactiveProperty<Sprite?> LevelImage { get; } = new ReactiveProperty<Sprite?>(null);
}
