using Arena.Game.AfterLevel;
using Arena.Game.Levels.Loop;

namespace Arena.Game.App.States;

/// <summary>The windows after a won level, each shown when the one before it hides. Those without anything to show hide at once.</summary>
public sealed class MetaAfterLevelState(
    GameStateMachine stateMachine, ICampaignProgressProvider campaignProgress, IMetaGames metaGames, Interstitials interstitials,
    IRateUsService rateUs, IStarterPackOfferService starterPack, ICampaignConfiguration campaign, ICharacterService characters,
    ISkillService skills, IOfferService offers, IWindowProvider windows, IUINavigator navigator, IAnalytics analytics,
    StartOptions options) : AbstractGameState(stateMachine), IPayloadState<IGameFactory>
{
    private IGameFactory _factory = null!;

    private int LevelsCompleted => campaignProgress.Get().LevelsCompleted;

    public void Enter(IGameFactory gameFactory)
    {
        _factory = gameFactory;
        options.Preloader?.Begin();
        ShowPopup<PromoCharacterOfferViewModel>(ShowHeroUnlock);
    }

    public override void Exit()
    {
        base.Exit();
        interstitials.Forget();
    }

    private void ShowHeroUnlock() =>
        navigator.ShowThen(windows.GetScreen<LevelRewardsHyperCasualHeroUnlockViewModel>(), ShowMetaGame).AddTo(WhileActive);

    private void ShowMetaGame() => metaGames.TryShow(LevelsCompleted, campaignProgress.Get().LastMetaGameType, ShowOffer);

    private void ShowOffer()
    {
        if (!starterPack.IsAvailable()) starterPack.TryActivate();
        if (starterPack.IsAvailable() && !starterPack.Get().IsForciblyShown)
        {
            starterPack.SetOfferShown();
            ShowPopup<StarterPackHyperCasualViewModel>(ShowInterstitial);
        }
        else if (HasOneTimeOffer()) ShowPopup<OneTimeOfferViewModel>(ShowInterstitial);
        else ShowInterstitial();
    }

    private bool HasOneTimeOffer() =>
        campaign.GetOneTimeOffers(LevelsCompleted) is [var offer, ..]
        && offers.GetContent(offer).Select(item => item.Content).OfType<SkillContent>().FirstOrDefault() is { } skill
        && !skills.IsObtained(characters.GetSelected()!.Id, skill.SkillId);

    private void ShowInterstitial()
    {
        var isDue = !interstitials.ComeBeforeLevelCompletion && interstitials.IsDueAt(LevelsCompleted);
        if (isDue && (!rateUs.NeedShowRateUs || rateUs.DoNotBlockAds)) interstitials.Show(Interstitials.AfterLevel, LoadNextLevel);
        else LoadNextLevel();
    }

    private void LoadNextLevel()
    {
        if (!IsActive) return;
        analytics.Funnel(InternalStats.NextButton);
        StateMachine.Enter<RequestNextLevelState, IGameFactory>(_factory);
    }

    private void ShowPopup<T>(Action next) where T : class, IPopupViewModelBase =>
        windows.GetPopup<T>(asSingle: true).ShowThen(next).AddTo(WhileActive);
}
