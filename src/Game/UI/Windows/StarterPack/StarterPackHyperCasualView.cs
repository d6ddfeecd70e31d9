using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.StarterPack;

public sealed class StarterPackHyperCasualView : OfferViewBase<StarterPackHyperCasualViewModel>
{
    public required Label TimerLabel { get; init; }
    public required ContentItemView NoAdsRewardView { get; init; }
    public required SkillPreviewView SkillPreviewView { get; init; }

    public string TimeLeft
    {
        set => TimerLabel.Text = value;
    }

    protected override void OnBind()
    {
        base.OnBind();
        NoAdsRewardView.Bind(Model.NoAds);
        SkillPreviewView.Bind(Model.Skill);
    }
}
