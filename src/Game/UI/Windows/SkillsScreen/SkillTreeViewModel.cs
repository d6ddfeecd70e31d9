namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class SkillTreeViewModel : ComponentViewModelBase
{
    /// <summary>Tier by tier, the root first.</summary>
    public List<List<SkillViewModel>> Skills { get; set; } = [];

    public IActionCommand UpdateSkillTree { get; } = new ActionCommand();

    [DataBinding(nameof(SkillTreeView.ObtainedSkillsCount))]
    public IReactiveProperty<int> ObtainedSkillsCount { get; } = new ReactiveProperty<int>(0);

    public SkillDetailsViewModel SkillDetailsViewModel { get; } = new();
    public IActionCommand RecalculateSize { get; } = new ActionCommand();

    /// <summary>Executed with the skill id after every selection, for the tutorial.</summary>
    public INotifyCommand<string> SelectSkillSlot { get; } = new NotifyCommand<string>();
}
