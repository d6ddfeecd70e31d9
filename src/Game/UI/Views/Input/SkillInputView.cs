/*
 * Connects a skill button with its model in both directions. Values from the model reach the
 * view's setters, which switch visibility, icon, availability and cooldown. The button's press and
 * release events run Press and Release, which send the view's current Action back through the
 * model's commands. Icon background and cooldown panel are optional, and values for a missing one
 * are dropped.
 */
using Arena.Engine.Interface;
using Arena.Engine.Reactive;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Commands;

namespace Arena.Game.UI.Views.Input;

public sealed class SkillInputViewModel : ComponentViewModelBase
{
    /// <summary>
    /// Begins as false, so a bound button stays hidden until it is told otherwise.
    /// </summary>
    [DataBinding("IsVisible")]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>(false);

    /// <summary>The family of skills that the button asks for.</summary>
    [DataBinding("Action")]
    public IReactiveProperty<string> Action { get; } = new ReactiveProperty<string>("");

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding("IsActive")]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>(false);

    [DataBinding("IsActiveCooldown")]
    public IReactiveProperty<bool> IsActiveCooldown { get; } = new ReactiveProperty<bool>(false);

    /// <summary>How much of the cooldown has passed, from 0 to 1, and how long it is.</summary>
    [CommandBinding("SetCooldown")]
    public INotifyCommand<float, float> SetCooldown { get; } = new NotifyCommand<float, float>();

    /// <summary>In every frame in which the button is held.</summary>
    public INotifyCommand<string> Press { get; } = new NotifyCommand<string>();

    /// <summary>
    /// Carries the Action that the view holds at the moment of release.
    /// </summary>
    public INotifyCommand<string> Release { get; } = new NotifyCommand<string>();
}

public sealed class SkillInputView : ComponentViewBase<SkillInputViewModel>
{
    /// <summary>
    /// Setting IsActive raises either this event or NotAvailableEvent, also when the value is the
    /// same as before.
    /// </summary>
    public event Action? IsAvailableEvent;
    public event Action? NotAvailableEvent;

    public SkillInputButton InputButton { get; set; } = null!;
    public AvaliableButtonContoller IconPanel { get; set; } = new();
    public CooldownPanel? Cooldown { get; set; }

    /// <summary>
    /// Filled from the model's Action. Press and Release send it as it is, even while it is still
    /// empty.
    /// </summary>
    public string Action { get; set; } = "";

    public bool IsVisible
    {
        set => Object.SetActive(value);
    }

    public Sprite? Icon
    {
        set
        {
            if (IconPanel.Backrgound is not null) IconPanel.Backrgound.Sprite = value;
        }
    }

    public bool IsActive
    {
        set
        {
            IconPanel.IsActive = value;
            (value ? IsAvailableEvent : NotAvailableEvent)?.Invoke();
        }
    }

    public bool IsActiveCooldown
    {
        set
        {
            if (Cooldown is not null) Cooldown.IsActive = value;
        }
    }

    public void Construct(LanguageController languages) => Cooldown?.CooldownText.Construct(languages);

    public void SetCooldown(float progress, float duration) => Cooldown?.SetCooldown(progress, duration);
    /// <summary>
    /// Before a model is bound, a press is ignored.
    /// </summary>
    public void Press() => ViewModel?.Press.Execute(Action);
    public void Release() => ViewModel?.Release.Execute(Action);

    protected override void OnStart()
    {
        // Subscribed in OnStart rather than OnEnabled, so hiding and showing the button does not
        // add the handlers again.
        InputButton.OnPress += Press;
        InputButton.OnRelease += Release;
    }

    protected override void OnEnabled()
    {
        // Applies availability again each time the object is enabled, for example after IsVisible
        // went from false to true, and so raises the matching event once more. The check is for
        // being enabled before a model is bound.
        if (ViewModel is not null) IsActive = ViewModel.IsActive.Value;
    }
}
