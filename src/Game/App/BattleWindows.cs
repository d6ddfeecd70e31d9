/*
 * Switches the windows around one run of a level. Open shows the battle screen and ties it to the
 * level's progress and waves; CelebrateVictory or AskForRetry ends that tie, and Close covers the
 * view before anything is swapped behind it. Close and AskForRetry are coroutines that have to be
 * run to their end.
 */
using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Input;
using Arena.Game.Levels.Loop;
using Arena.Game.UI;
using Arena.Game.UI.Navigation;

namespace Arena.Game.App;

/// <summary>The windows that come and go with a run of a level.</summary>
public sealed class BattleWindows(
    IUINavigator navigator, IWindowProvider windowProvider, IComboMeterInfoProvider comboMeter, GameCursor cursor, World world)
{
    private const float NextWaveDuration = 1.6f;

    private readonly CoroutineContainer _banner = new(world);
    /// <summary>
    /// The subscription made by the last Open, null before the first. It is disposed when the run
    /// ends, so the screen stops following a finished level.
    /// </summary>
    private IDisposable? _progress;

    private FadePopupViewModel Fade => windowProvider.GetPopup<FadePopupViewModel>(asSingle: true);
    private NextWavePopupViewModel NextWave => windowProvider.GetPopup<NextWavePopupViewModel>(asSingle: true);

    /// <summary>Covers everything, and hides it. Ends when nothing is to be seen any more.</summary>
    public IEnumerator Close()
    {
        var isCovered = false;
        Fade.Show.Execute(() => isCovered = true);
        while (!isCovered) yield return null;
        navigator.Show<FadePopupViewModel>(asSingle: true);
        // A banner may still be up if the run ended within its 1.6 seconds.
        NextWave.Hide.Execute(null);
    }

    public void Open(ILevelLoop level)
    {
        var screen = navigator.Show<BattleScreenViewModel>();
        _progress = level.Progress.Subscribe(progress => screen.LevelProgress.Value = progress);
        level.OnNextWave += () => _banner.Start(ShowNextWave());
        cursor.BeginBattle();
    }

    /// <summary>The winner stands there alone.</summary>
    public void CelebrateVictory()
    {
        _progress?.Dispose();
        windowProvider.GetScreen<BattleScreenViewModel>().Hide.Execute(null);
        windowProvider.GetPopup<InputPopupViewModel>(asSingle: true).Hide.Execute(null);
        comboMeter.OnLevelComplete();
    }

    /// <summary>Ends when the player wants to try again.</summary>
    public IEnumerator AskForRetry()
    {
        _progress?.Dispose();
        var popup = windowProvider.GetPopup<RespawnViewModel>(asSingle: true);
        var isAccepted = false;
        popup.Retry.AddListener(Accept);
        popup.TryShow.Execute(null);
        cursor.EndBattle();
        while (!isAccepted) yield return null;
        // The popup is shared between runs, so the listener is taken off again; otherwise each
        // retry would leave one more behind.
        popup.Retry.RemoveListener(Accept);
        popup.Hide.Execute(null);

        void Accept() => isAccepted = true;
    }

    private IEnumerator ShowNextWave()
    {
        // Hiding first makes the entrance play again when the banner of the wave before is still
        // up.
        NextWave.Hide.Execute(null);
        NextWave.Show.Execute(null);
        yield return Wait.Seconds(NextWaveDuration);
        NextWave.Hide.Execute(null);
    }
}
