namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class SkillViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(SkillView.SkillId))]
    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(SkillView.Level))]
    public IReactiveProperty<int> Level { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(SkillView.IsSelected))]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>(false);

    public IReactiveProperty<bool> IsObtained { get; } = new ReactiveProperty<bool>(false);

    /// <summary>All its parents are obtained.</summary>
    public IReactiveProperty<bool> IsUnlocked { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(SkillView.IsMaxLevel))]
    public IReactiveProperty<bool> IsMaxLevel { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(SkillView.CanUpgradeSkill))]
    public IReactiveProperty<bool> CanUpgradeSkill { get; } = new ReactiveProperty<bool>(false);

    public List<string> ChildrenSkills { get; set; } = [];
    public SkillIconViewModel SkillIconViewModel { get; } = new();
    public INotifyCommand<SkillView> Select { get; } = new NotifyCommand<SkillView>();

    /// <summary>What the tutorial points at. Written by the view.</summary>
    public IReactiveProperty<SceneObject?> SceneObject { get; } = new ReactiveProperty<SceneObject?>(null);

    public IReactiveProperty<SkillView?> View { get; } = new ReactiveProperty<SkillView?>(null);
}
