/*
 * Runs one wave: makes its enemies, lets them come and measures how far they are beaten. Prepare
 * creates them over several frames and then watches their health; Enter starts their delays. A
 * change of health updates Progress, which the phase reads to time later waves, and a death may
 * call in a waiting enemy early. Clear takes everything down again, after which Prepare can run
 * anew.
 */
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels.Waves;

public sealed class WaveController(
    WaveConfig config, IUnitFactory factory, ISpawnPointsProvider spawnPointsProvider, IAvailableUnits availableUnits, World world)
{
    private readonly IRandomPool _unitsPool = new TrueRandomPool(availableUnits, world);
    private readonly List<WaveEnemy> _enemies = [];
    private readonly List<IDisposable> _disposables = [];
    /// <summary>
    /// Shared by all enemies of the wave, so that those at one place know of each other.
    /// </summary>
    private readonly Crowding _crowding = new();
    private readonly ReactiveProperty<float> _progress = new(0);

    public bool IsPrepared { get; private set; }

    /// <summary>The share of health that its enemies have lost.</summary>
    public IReadOnlyReactiveProperty<float> Progress => _progress;

    public float StartNextWaveCondition => config.SpawnNextCondition;

    public IEnumerator Prepare()
    {
        // A second call would otherwise add the same enemies again.
        if (IsPrepared) yield break;
        foreach (var unit in config.Units)
        {
            CreateEnemy(unit);

            // Making one takes a while: the picture goes on moving.
            yield return null;
        }

        // Watched only once all exist: progress is a mean over the whole list, which must not grow
        // while it is measured.
        foreach (var enemy in _enemies)
            world.Watches.EveryFrame(() => enemy.Unit.State.Health.Value, HealthChanged).AddTo(_disposables);

        // A wave of nobody is beaten.
        UpdateProgress();
        IsPrepared = true;
    }

    public void Enter()
    {
        foreach (var enemy in _enemies) enemy.Enter();
    }

    public IEnumerator Clear()
    {
        // First of all: a death that is noticed now must not call anybody in.
        foreach (var subscription in _disposables) subscription.Dispose();
        _disposables.Clear();
        _crowding.Clear();
        // Delays end before anybody is hidden, since the frames between the steps would let a late
        // enemy still appear.
        foreach (var enemy in _enemies) enemy.Stop();
        foreach (var enemy in _enemies)
        {
            enemy.Hide();
            yield return null;
        }

        foreach (var enemy in _enemies)
        {
            enemy.Destroy();
            yield return null;
        }

        _enemies.Clear();
        // Last, so that Prepare makes a new set only when the old one is gone.
        IsPrepared = false;
    }

    private void CreateEnemy(WaveUnitConfig unit)
    {
        // An enemy left out here does not count towards progress, so the wave can still be beaten.
        if (spawnPointsProvider.Get(unit.SpawnPoint) is not { PointsOfInterest.Count: > 0 } point)
        {
            world.Logger.Warning(
                $"An enemy stays away: no spawn point '{unit.SpawnPoint}' with targets is in the scene '{world.Scenes.ActiveScene}'.");
            return;
        }

        var preset = unit.Preset ?? _unitsPool.GetNext(unit.RandomType);
        var enemy = factory.CreateUnit(preset, point.Position, isBot: true);
        // Both are needed: an enemy with a delay comes from his spawn point even in an instant
        // wave.
        var isInstant = config.InstantSpawnOnPoints && unit.SpawnDelay == 0;
        _enemies.Add(new(enemy, unit, point.Position, world.Random.Pick(point.PointsOfInterest), isInstant, _crowding));
    }

    private void HealthChanged(int health)
    {
        UpdateProgress();
        // One death calls in at most one enemy.
        if (health == 0) CallNext();
    }

    private void UpdateProgress()
    {
        var left = 0f;
        foreach (var enemy in _enemies) left += enemy.Unit.State.HealthNormalized;
        // Each enemy weighs the same, however much health he has. Four enemies at 0, 0.5, 1 and 1
        // leave 2.5, so progress is 1 - 2.5 / 4 = 0.375.
        _progress.Value = _enemies.Count == 0 ? 1 : 1 - left / _enemies.Count;
    }

    /// <summary>
    /// Takes the first in the order of the configuration who still waits and may come early.
    /// </summary>
    private void CallNext()
    {
        foreach (var enemy in _enemies)
        {
            if (!enemy.IsPending) continue;
            enemy.SpawnNow();
            return;
        }
    }
}
