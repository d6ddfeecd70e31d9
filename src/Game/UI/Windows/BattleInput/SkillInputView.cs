/*
 * Shows one skill button and reports its presses. Values from the view model arrive through the
 * setters, which pass them on to the icon panel and the optional cooldown clock. In the other
 * direction, the input button's events run the model's commands with the family held in Action.
 */
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.BattleInput;

public sealed class SkillInputView : ComponentViewBase<SkillInputViewModel>
{
    public event Action? IsAvailableEvent;
    public event Action? NotAvailableEvent;

    public required SkillInputButton InputButton { get; init; }
    public AvaliableButtonContoller IconPanel { get; set; } = new();
    public CooldownPanel? Cooldown { get; set; }

    /// <summary>
    /// Sent with each press and release, so it must match the family the input manager knows.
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
            // The panel changes first, so listeners to either event find it up to date.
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
    /// Runs in every frame while the button is held, and does nothing when no model is bound.
    /// </summary>
    public void Press() => ViewModel?.Press.Execute(Action);
    public void Release() => ViewModel?.Release.Execute(Action);

    protected override void OnStart()
    {
        // The handlers look up the model only when called, so they need no renewal when another
        // skill is bound.
        InputButton.OnPress += Press;
        InputButton.OnRelease += Release;
    }

    protected override void OnEnabled()
    {
        if (ViewModel is not null) IsActive = ViewModel.IsActive.Value;
    }
}
