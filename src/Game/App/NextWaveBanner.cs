using Arena.Game.Levels.Loop;

namespace Arena.Game.App;

/// <summary>Announces each further wave of a level for a moment, until it is disposed.</summary>
public sealed class NextWaveBanner : IDisposable
{
    private const float Duration = 1.6f;

    private readonly ILevelLoop _level;
    private readonly NextWavePopupViewModel _popup;
    private readonly CoroutineContainer _routine;

    public NextWaveBanner(ILevelLoop level, IPopupProvider popups, World world)
    {
        (_level, _popup, _routine) = (level, popups.Get<NextWavePopupViewModel>(asSingle: true), new(world));
        level.OnNextWave += Show;
    }

    public void Dispose()
    {
        _level.OnNextWave -= Show;
        _routine.Stop();
        Hide();
    }

    private void Show()
    {
        // Hiding first restarts its entrance.
        Hide();
        _popup.Show.Execute(null);
        _routine.Start(CoroutineExtention.WaitAndStart(Duration, Hide));
    }

    private void Hide() => _popup.Hide.Execute(null);
}
