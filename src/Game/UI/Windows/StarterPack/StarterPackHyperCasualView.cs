using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.StarterPack;

public sealed class StarterPackHyperCasualView : SkillOfferViewBase<StarterPackHyperCasualViewModel>
{
    public required Label TimerLabel { get; init; }

    /// <summary>Everything that presents the skill.</summary>
    public required SceneObject SkillPart { get; init; }

    public required SceneObject CoinsInItsPlace { get; init; }

    /// <summary>Only for a pack that also removes the advertisements.</summary>
    public ContentItemView? NoAdsRewardView { get; init; }

    public bool HasSkill
    {
        set
        {
            SkillPart.SetActive(value);
            CoinsInItsPlace.SetActive(!value);
        }
    }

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
