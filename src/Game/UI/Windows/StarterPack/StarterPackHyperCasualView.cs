using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.StarterPack;

public sealed class StarterPackHyperCasualView : SkillOfferViewBase<StarterPackHyperCasualViewModel>
{
    public required Label TimerLabel { get; init; }

    /// <summary>Only for a pack that also removes the advertisements.</summary>
    public ContentItemView? NoAdsRewardView { get; init; }

    public string TimeLeft
    {
        set => TimerLabel.Text = value;
    }

    protected override void OnBind()
    {
        base.OnBind();
        NoAdsRewardView?.Bind(Model.NoAds);
    }
}
