namespace Arena.Game.UI.Windows.LevelStrip;

public sealed class LevelPackProgressIndicatorViewModel : ComponentViewModelBase
{
    [DataBinding("State")]
    public IReactiveProperty<LevelIndicatorState> IndicatorState { get; } = new ReactiveProperty<LevelIndicatorState>(default);

    [DataBinding("LevelNumber")]
    public IReactiveProperty<int> LevelNumber { get; } = new ReactiveProperty<int>(0);

    [DataBinding("LevelImage")]
    public IReactiveProperty<Sprite?> LevelImage { get; } = new ReactiveProperty<Sprite?>(null);
}
