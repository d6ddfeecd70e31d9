namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class ProgressViewModel : ComponentViewModelBase
{
    [DataBinding("CurrentValue")]
    public IReactiveProperty<int> CurrentValue { get; } = new ReactiveProperty<int>(0);

    [DataBinding("TargetValue")]
    public IReactiveProperty<int> TargetValue { get; } = new ReactiveProperty<int>(0);
}
