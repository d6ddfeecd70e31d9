namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class CharacterSelectButtonViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(CharacterSelectButtonView.CharacterId))]
    public IReactiveProperty<string> CharacterId { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(CharacterSelectButtonView.Level))]
    public IReactiveProperty<int> Level { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(CharacterSelectButtonView.Icon))]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(CharacterSelectButtonView.IsSelected))]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(CharacterSelectButtonView.IsObtained))]
    public IReactiveProperty<bool> IsObtained { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(CharacterSelectButtonView.HasUpgrades))]
    public IReactiveProperty<bool> HasUpgrades { get; } = new ReactiveProperty<bool>(false);

    /// <summary>What the tutorial points at. Written by the view.</summary>
    public IReactiveProperty<SceneObject?> SceneObject { get; } = new ReactiveProperty<SceneObject?>(null);

    public ProgressViewModel ShardsProgress { get; } = new();

    /// <summary>Carries the character id.</summary>
    public INotifyCommand<string> TrySelect { get; } = new NotifyCommand<string>();
}
