/*
 * Holds the two numbers of a progress bar, each bound to its own setter of ProgressView; a target
 * still at zero shows no text.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class ProgressViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(ProgressView.CurrentValue))]
    public IReactiveProperty<int> CurrentValue { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(ProgressView.TargetValue))]
    public IReactiveProperty<int> TargetValue { get; } = new ReactiveProperty<int>(0);
}
