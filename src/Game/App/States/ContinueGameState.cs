using Arena.Game.Levels.Loop;
using Arena.Game.Services.Ads;

namespace Arena.Game.App.States;

/// <summary>The hero is down: he gets up for an advertisement, or the level is played again.</summary>
public sealed class ContinueGameState(
    GameStateMachine stateMachine, Interstitials interstitials, IPopupProvider popups, RewardedAdProcessingUiWrapper rewardedAd,
    IAnalytics analytics, World world) : AbstractGameState(stateMachine), IPayloadState<IGameFactory>
{
    private const float PopupDelay = 3.5f;
    private const string Placement = "Revive";

    private readonly CoroutineContainer _routine = new(world);
    private IGameFactory _factory = null!;
    private RespawnViewModel _popup = null!;

    public void Enter(IGameFactory gameFactory)
    {
        _factory = gameFactory;
        _routine.Start(CoroutineExtention.WaitAndStart(PopupDelay, ShowPopup));
        _popup = popups.Get<RespawnViewModel>(asSingle: true);
        _popup.Retry.AddListener(Retry);
        _popup.Hide.Execute(null);
        rewardedAd.Initialize(_popup.WatchAdButton, ReviveClicked, ReviveStarted, ReviveFinished, null, ReviveFailed);
    }

    public override void Exit()
    {
        _routine.Stop();
        StopListening();
        interstitials.Forget();
        _popup.Hide.Execute(null);
    }

    private void ShowPopup()
    {
        analytics.RespawnScreen("Show");

        // Behind a popup that fails nothing can be pressed.
        if (!world.Try("Offering a revival", () => _popup.TryShow.Execute(null))) PlayAgain();
    }

    private void Retry()
    {
        analytics.RespawnScreen("Skip");
        RequestPlayAgain();
    }

    private void RequestPlayAgain()
    {
        // The choice is made, also while an interstitial is still to come.
        StopListening();
        if (interstitials.IsDueAt(_factory.CurrentLevelService.LevelNumber)) interstitials.Show(Interstitials.Again, PlayAgain);
        else PlayAgain();
    }

    private void PlayAgain()
    {
        if (IsActive) StateMachine.Enter<RequestNextLevelState, IGameFactory>(_factory);
    }

    private void StopListening()
    {
        _popup.Retry.RemoveListener(Retry);
        rewardedAd.Dispose();
    }

    private void ReviveClicked()
    {
        analytics.AdWatchTriggered(Placement, isRewarded: true);
        analytics.RespawnScreen("TryRespawn");
    }

    private void ReviveStarted(string adUnitId)
    {
        analytics.AdWatchStarted(adUnitId, Placement, isRewarded: true);
        analytics.StartReviveAds();
    }

    private void ReviveFinished(string adUnitId, bool isRewarded)
    {
        if (!isRewarded)
        {
            RequestPlayAgain();
            return;
        }

        _factory.Player!.DeathHandler.Revive();
        analytics.AdWatched(adUnitId, Placement, isRewarded: true);
        StateMachine.Enter<GameLoopState, IGameFactory>(_factory);
    }

    private void ReviveFailed(string adUnitId, string reason) => analytics.AdWatchFailed(adUnitId, Placement, isRewarded: true, reason);
}
