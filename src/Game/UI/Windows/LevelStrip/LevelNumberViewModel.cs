/*
 * Holds what the level number view shows: the number, and whether the boss sign stands in its
 * place.
 */
namespace Arena.Game.UI.Windows.LevelStrip;

public sealed class LevelNumberViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(LevelNumberView.Level))]
    public IReactiveProperty<int> Level { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelNumberView.IsBoss))]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>(false);
}
