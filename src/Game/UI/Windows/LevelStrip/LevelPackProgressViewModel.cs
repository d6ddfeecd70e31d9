namespace Arena.Game.UI.Windows.LevelStrip;

public sealed class LevelPackProgressViewModel : ComponentViewModelBase
{
    [CollectionBinding("AddIndicator")]
    public IReactiveCollection<LevelPackProgressIndicatorViewModel> Indicators { get; } =
        new ReactiveCollection<LevelPackProgressIndicatorViewModel>();

    /// <summary>A phrase key.</summary>
    [DataBinding("LocationName")]
    public IReactiveProperty<string> LocationName { get; } = new ReactiveProperty<string>("");

    [DataBinding("NextScene")]
    public IReactiveProperty<Sprite?> NextScene { get; } = new ReactiveProperty<Sprite?>(null);
}
