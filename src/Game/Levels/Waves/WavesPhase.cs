/*
 * Leads the level through its waves and completes when all are beaten. OnPrepare watches each
 * wave's progress and creates the enemies; Enter starts the first wave. From then on each change
 * comes to WaveChanged, which updates the phase's progress and either completes it or tries the
 * next wave. _isEntered holds back starts and completion outside the time between Enter and the
 * end.
 */
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels.Waves;

/// <summary>All enemies are created in advance; a wave starts when the waves before it have made enough progress.</summary>
public sealed class WavesPhase(
    WavesPhaseConfig config, IUnitFactory factory, ISpawnPointsProvider spawnPointsProvider, IAvailableUnits availableUnits, World world)
    : AbstractPhase<WavesPhaseConfig>(config)
{
    private readonly WaveController[] _waves =
        [.. config.Waves.Select(wave => new WaveController(wave, factory, spawnPointsProvider, availableUnits, world))];

    private readonly List<IDisposable> _disposables = [];
    private readonly CoroutineContainer _ending = new(world);
    /// <summary>
    /// Index of the last wave started; those up to it have been entered.
    /// </summary>
    private int _currentWave;
    private bool _isEntered;

    public override float ImpactToProgress => 1;

    public override void Enter()
    {
        _isEntered = true;
        _currentWave = 0;
        // The first wave comes at once, whatever its condition says.
        if (_waves.Length > 0) _waves[0].Enter();
        // One try usually starts one wave, so there are as many tries as waves: those whose
        // condition is met from the start, such as 0, all come now. Tries past the last wave do
        // nothing.
        for (var i = 0; i < _waves.Length; i++) TryStartNextWave();

        // A phase without enemies completes a frame later, not inside this call.
        if (UpdateProgress()) _ending.Start(CompleteLater());
    }

    public override IEnumerator Clear()
    {
        // Before all else, so that nothing that changes during the clearing starts a wave or
        // completes the phase.
        _isEntered = false;
        _ending.Stop();
        foreach (var subscription in _disposables) subscription.Dispose();
        _disposables.Clear();
        foreach (var wave in _waves) yield return wave.Clear();
    }

    protected override IEnumerator OnPrepare()
    {
        // Progress is followed from before the enemies exist; until Enter it is only shown and
        // starts nothing.
        foreach (var wave in _waves) world.Watches.EveryFrame(() => wave.Progress.Value, WaveChanged).AddTo(_disposables);
        foreach (var wave in _waves) yield return wave.Prepare();
    }

    private void WaveChanged(float progress)
    {
        var isOver = UpdateProgress();
        if (!_isEntered) return;
        if (isOver) CompleteOnce();
        else TryStartNextWave();
    }

    /// <summary>Returns whether all enemies are beaten.</summary>
    private bool UpdateProgress()
    {
        // Must be set before the next line reads it back.
        SetProgress(MeanProgress(_waves.Length));
        return Progress.Value >= 1;
    }

    private void TryStartNextWave()
    {
        var next = _currentWave + 1;
        if (next >= _waves.Length) return;
        var progress = MeanProgress(next);
        // Waves at 1 and 0.4 have a mean of 0.7, enough for a condition of 0.6 but not of 0.8.
        // When all before are beaten the next one comes even if its condition is above 1.
        if (progress < 1 && progress < _waves[next].StartNextWaveCondition) return;
        _currentWave = next;
        _waves[next].Enter();

        // The progress of a wave that is beaten already never changes again, so nothing else would start the next one.
        if (_waves[next].Progress.Value >= 1) TryStartNextWave();
        else TellNextWave();
    }

    /// <summary>
    /// The mean of the first waves, each weighing the same whatever its number of enemies. No waves
    /// count as beaten, which lets an empty phase complete.
    /// </summary>
    private float MeanProgress(int waves)
    {
        var sum = 0f;
        for (var i = 0; i < waves; i++) sum += _waves[i].Progress.Value;
        return waves == 0 ? 1 : sum / waves;
    }

    private IEnumerator CompleteLater()
    {
        yield return null;
        CompleteOnce();
    }

    private void CompleteOnce()
    {
        // The phase may have been cleared or completed during the frame that CompleteLater waits.
        if (!_isEntered) return;
        // Cleared before the call, so that whatever completion sets off cannot complete the phase
        // again.
        _isEntered = false;
        CompletePhase();
    }
}
