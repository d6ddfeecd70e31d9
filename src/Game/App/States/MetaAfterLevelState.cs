using Arena.Game.AfterLevel;
using Arena.Game.Levels.Loop;
using Arena.Game.UI.Offers;

namespace Arena.Game.App.States;

/// <summary>
/// The windows after a won level, each shown when the one before it hides. Those without anything to show hide at once, and one that fails
/// costs only itself.
/// </summary>
public sealed class MetaAfterLevelState(
    GameStateMachine stateMachine, ICampaignProgressProvider campaignProgress, IMetaGames metaGames, Interstitials interstitials,
    IRateUsService rateUs, IStarterPackOfferService starterPack, OneTimeOffers oneTimeOffers, IWindowProvider windows,
    IUINavigator navigator, IAnalytics analytics, StartOptions options, World world)
    : AbstractGameState(stateMachine), IPayloadState<IGameFactory>
{
    private IGameFactory _factory = null!;

    private int LevelsCompleted => campaignProgress.Get().LevelsCompleted;

    public void Enter(IGameFactory gameFactory)
    {
        _factory = gameFactory;
        options.Preloader?.Begin();
        Take(ShowPopup<PromoCharacterOfferViewModel>, ShowHeroUnlock);
    }

    public override void Exit()
    {
        base.Exit();
        interstitials.Forget();
    }

    private void ShowHeroUnlock() => Take(
        next => navigator.ShowThen(windows.GetScreen<LevelRewardsHyperCasualHeroUnlockViewModel>(), next).AddTo(WhileActive), ShowMetaGame);

    private void ShowMetaGame() =>
        Take(next => metaGames.TryShow(LevelsCompleted, campaignProgress.Get().LastMetaGameType, next), ShowOffer);

    private void ShowOffer() => Take(
        next =>
        {
            if (!starterPack.IsAvailable()) starterPack.TryActivate();
            if (starterPack.IsAvailable() && !starterPack.Get().IsForciblyShown)
            {
                starterPack.SetOfferShown();
                ShowPopup<StarterPackHyperCasualViewModel>(next);
            }
            else if (oneTimeOffers.FindAfter(LevelsCompleted) is not null) ShowPopup<OneTimeOfferViewModel>(next);
            else next();
        },
        ShowInterstitial);

    private void ShowInterstitial() => Take(
        next =>
        {
            var isDue = !interstitials.ComeBeforeLevelCompletion && interstitials.IsDueAt(LevelsCompleted);
            if (isDue && (!rateUs.NeedShowRateUs || rateUs.DoNotBlockAds)) interstitials.Show(Interstitials.AfterLevel, next);
            else next();
        },
        LoadNextLevel);

    private void LoadNextLevel()
    {
        analytics.Funnel(InternalStats.NextButton);
        StateMachine.Enter<RequestNextLevelState, IGameFactory>(_factory);
    }

    private void ShowPopup<T>(Action next) where T : class, IPopupViewModelBase =>
        windows.GetPopup<T>(asSingle: true).ShowThen(next).AddTo(WhileActive);

    private void Take(Action<Action> step, Action next)
    {
        var isOver = false;
        if (!world.Try("A step after the level", () => step(GoOn))) GoOn();

        void GoOn()
        {
            if (isOver || !IsActive) return;
            isOver = true;
            next();
        }
    }
}
