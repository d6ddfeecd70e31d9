using Arena.Game.AfterLevel;
using Arena.Game.Levels.Loop;
using Arena.Game.UI.Offers;

namespace Arena.Game.App.States;

/// <summary>The windows after a won level, each shown when the one before it hides. Those without anything to show hide at once.</summary>
public sealed class MetaAfterLevelState(
    GameStateMachine stateMachine, ICampaignProgressProvider campaignProgress, IMetaGames metaGames, Interstitials interstitials,
    IRateUsService rateUs, IStarterPackOfferService starterPack, OneTimeOffers oneTimeOffers, IWindowProvider windows,
    IUINavigator navigator, IAnalytics analytics, StartOptions options) : AbstractGameState(stateMachine), IPayloadState<IGameFactory>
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
        else if (oneTimeOffers.FindAfter(LevelsCompleted) is not null) ShowPopup<OneTimeOfferViewModel>(ShowInterstitial);
        else ShowInterstitial();
    }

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
