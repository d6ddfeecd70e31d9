namespace Arena.Game.UI.Windows.TrySkill;

/// <summary>Lends a skill for the coming level in return for an advertisement. Every way out is Hide, which the lobby waits for.</summary>
public sealed class TrySkillViewMediator(
    ICampaignProgressProvider campaignProgress, TrialSkills trialSkills, ISkillService skillService, SkillPreviews previews,
    RewardedButton rewardedButton, IAnalytics analytics)
    : WindowMediator<TrySkillViewModel>
{
    private const string ScreenName = "TrySkill";

    private string SkillId => ViewModel.SkillId.Value;

    protected override void OnInitialize() => On(ViewModel.WatchAd, Watch);

    protected override void OnEnable()
    {
        if (trialSkills.FindFirst(campaignProgress.Get().CurrentLevel) is not { } skill)
        {
            Hide();
            return;
        }

        previews.Fill(ViewModel, skill, SkillIconViewModel.SkillUpgradeState.CanUpgrade);
        Show();
        analytics.TrySkill("Show", SkillId);
    }

    protected override void OnDisable() => rewardedButton.Release();

    private void Watch() =>
        rewardedButton.Press(ViewModel.WatchAdButton, ScreenName, OnAdsFinished,
            onStarted: () => analytics.TrySkill("WatchAdStart", SkillId));

    private void OnAdsFinished()
    {
        analytics.TrySkill("WatchAdFinish", SkillId);
        skillService.ObtainTemporary(new(SkillId));
        Hide();
    }
}
