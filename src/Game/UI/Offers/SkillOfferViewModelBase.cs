namespace Arena.Game.UI.Offers;

/// <summary>A popup that sells a skill together with some cash.</summary>
public abstract class SkillOfferViewModelBase : OfferViewModelBase
{
    /// <summary>The cash that comes with the skill.</summary>
    [DataBinding(nameof(SkillOfferViewBase<>.CashAmount))]
    public IReactiveProperty<int> CashAmount { get; } = new ReactiveProperty<int>(0);

    public SkillPreviewViewModel Skill { get; } = new();
}
