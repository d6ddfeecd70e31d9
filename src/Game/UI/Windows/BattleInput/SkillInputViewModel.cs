namespace Arena.Game.UI.Windows.BattleInput;

public sealed class SkillInputViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(SkillInputView.IsVisible))]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>(false);

    /// <summary>The family of skills that the button asks for.</summary>
    [DataBinding(nameof(SkillInputView.Action))]
    public IReactiveProperty<string> Action { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(SkillInputView.Icon))]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(SkillInputView.IsActive))]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(SkillInputView.IsActiveCooldown))]
    public IReactiveProperty<bool> IsActiveCooldown { get; } = new ReactiveProperty<bool>(false);

    /// <summary>How much of the cooldown has passed, from 0 to 1, and how long it is.</summary>
    [CommandBinding(nameof(SkillInputView.SetCooldown))]
    public INotifyCommand<float, float> SetCooldown { get; } = new NotifyCommand<float, float>();

    /// <summary>In every frame in which the button is held.</summary>
    public INotifyCommand<string> Press { get; } = new NotifyCommand<string>();

    public INotifyCommand<string> Release { get; } = new NotifyCommand<string>();
}
