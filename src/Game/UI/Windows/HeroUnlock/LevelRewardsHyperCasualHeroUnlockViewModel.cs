/*
 * Carries the unlock screen's pictures, progress and commands between mediator and view. Of the
 * two progress values, the current one is bound and drawn as soon as it changes, while the new one
 * has no binding and is read by the view when a fill starts.
 */
namespace Arena.Game.UI.Windows.HeroUnlock;

public sealed class LevelRewardsHyperCasualHeroUnlockViewModel : ScreenViewModelBase
{
    [DataBinding(nameof(LevelRewardsHyperCasualHeroUnlockView.HeroSprite))]
    public IReactiveProperty<Sprite?> HeroSprite { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(LevelRewardsHyperCasualHeroUnlockView.HeroGlowSprite))]
    public IReactiveProperty<Sprite?> HeroGlowSprite { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(LevelRewardsHyperCasualHeroUnlockView.IsHireEnabled))]
    public IReactiveProperty<bool> IsHireEnabled { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualHeroUnlockView.IsPremiumSubscriptionActive))]
    public IReactiveProperty<bool> IsPremiumSubscriptionActive { get; } = new ReactiveProperty<bool>(false);

    /// <summary>0 to 1.</summary>
    [DataBinding(nameof(LevelRewardsHyperCasualHeroUnlockView.CurrentProgress))]
    public IReactiveProperty<float> CurrentProgress { get; } = new ReactiveProperty<float>(0);

    /// <summary>Where the next fill ends.</summary>
    public IReactiveProperty<float> NewProgress { get; } = new ReactiveProperty<float>(0);

    /// <summary>
    /// Executed by the view during the show; the mediator answers by moving both progress values on
    /// to the next fill.
    /// </summary>
    public IActionCommand GetPremiumBonus { get; } = new ActionCommand();
    /// <summary>
    /// Goes the other way: the mediator executes it and the view listens.
    /// </summary>
    public IActionCommand PlayShowAnimation { get; } = new ActionCommand();
    public IActionCommand Hire { get; } = new ActionCommand();
}
