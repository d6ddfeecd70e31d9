using Arena.Common.Metagame.Configuration.Assets;
using Arena.Game.Services.Ads;

namespace Arena.Game.UI.Windows.Roulette;

/// <summary>Multiplies the level's cash for an advertisement. Every way out leads to the skill purchase screen.</summary>
public sealed class LevelRewardsHyperCasualRouletteVewMediator(
    IUINavigator navigator, IRouletteConfiguration rouletteConfiguration, IGameFeaturesConfiguration features,
    ICampaignProgressProvider progressProvider, ICampaignService campaignService, RewardedButton rewardedButton, IReachability reachability,
    IAnalytics analytics, World world)
    : WindowMediator<LevelRewardsHyperCasualRouletteViewModel>
{
    private const int DefaultMultiplier = 2;
    private const string ScreenName = "Roulette";

    /// <summary>A payout may still arrive just after the advertisement has closed.</summary>
    private const float RestartDelay = 0.5f;

    private readonly CoroutineContainer _restart = new(world);
    private bool _isWatchButtonClicked;

    protected override void OnInitialize()
    {
        On(ViewModel.GetBaseReward, GetBaseReward);
        On(ViewModel.GetMultipliedReward, WatchAd);
    }

    protected override void OnEnable()
    {
        _isWatchButtonClicked = false;
        var cashReward = progressProvider.Get().GetLastRegularResourceReward<Cash>().Amount;
        if (!features.IsRouletteEnabled)
        {
            ShowSkillsViewScreen(cashReward, isMultiplied: false);
            return;
        }

        Show();
        ViewModel.RouletteSpeed.Value = rouletteConfiguration.Speed;
        ViewModel.BaseReward.Value = cashReward;
        ViewModel.ArrowViewModel.RewardMultiplier.Subscribe(OnRewardMultiplierChange).AddTo(WhileShown);
        OnRewardMultiplierChange(DefaultMultiplier);
        ViewModel.PlayShowAnimation.Execute();
        analytics.RouletteScreenShown();
    }

    protected override void OnDisable()
    {
        _restart.Stop();
        rewardedButton.Release();
    }

    private void OnRewardMultiplierChange(int value)
    {
        if (_isWatchButtonClicked) return;
        ViewModel.RewardMultiplier.Value = value;
        ViewModel.MultipliedReward.Value = ViewModel.BaseReward.Value * value;
    }

    private void GetBaseReward()
    {
        analytics.RouletteSkipped();
        ShowSkillsViewScreen(ViewModel.BaseReward.Value, isMultiplied: false);
    }

    private void WatchAd()
    {
        if (!ViewModel.WatchAdButton.IsProcessing.Value)
        {
            if (reachability.IsReachable) StopArrow();
            analytics.RouletteButtonPressed(ViewModel.RewardMultiplier.Value);
        }

        rewardedButton.Press(ViewModel.WatchAdButton, ScreenName, GetMultipliedReward, OnAdsClosed, OnAdsFailed);
    }

    private void GetMultipliedReward()
    {
        var multiplier = ViewModel.RewardMultiplier.Value;
        var extra = campaignService.MultiplyLastRegularCashReward(multiplier);
        analytics.RouletteUsed(multiplier);
        ShowSkillsViewScreen(ViewModel.BaseReward.Value + extra.Amount, isMultiplied: true);
    }

    private void OnAdsClosed() => _restart.Start(CoroutineExtention.WaitAndStart(RestartDelay, RestartArrow));

    /// <summary>An advertisement that is not ready is shown as soon as it has loaded, and offline the arrow never stopped.</summary>
    private void OnAdsFailed(string reason)
    {
        if (reason is not (nameof(ShowAdResult.NotReady) or nameof(ShowAdResult.NoInternet))) RestartArrow();
    }

    /// <summary>A restart that is still due from the last advertisement must not move the arrow during this one.</summary>
    private void StopArrow()
    {
        _restart.Stop();
        _isWatchButtonClicked = true;
        ViewModel.StopArrowAnimation.Execute();
    }

    private void RestartArrow()
    {
        _isWatchButtonClicked = false;
        ViewModel.PlayArrowAnimation.Execute();
    }

    private void ShowSkillsViewScreen(int cashReward, bool isMultiplied)
    {
        Hide();
        var skills = ScreenProvider.Get<LevelRewardsHyperCasualSkillsViewModel>();
        skills.LevelReward.Value = cashReward;
        skills.ShowRewardMultiplier.Value = IsSkillsViewRewardMultiplierEnabled(isMultiplied);
        navigator.Show<LevelRewardsHyperCasualSkillsViewModel>();
    }

    private bool IsSkillsViewRewardMultiplierEnabled(bool isCurrentRewardMultiplied) => features.CampaignCashMultiplierStatus switch
    {
        CampaignCashRewardMultiplierStatus.AlwaysDisabled => false,
        CampaignCashRewardMultiplierStatus.AlwaysEnabled => true,
        _ => !isCurrentRewardMultiplied,
    };
}
