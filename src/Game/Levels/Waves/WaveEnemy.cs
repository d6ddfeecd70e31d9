/*
 * Brings one enemy of a wave into play. An instant one stands at his point of interest from
 * construction with his AI off, and spawning only wakes him. Any other appears at the spawn point
 * after his delay and walks to his point of interest. Enter starts the delay, SpawnNow skips it,
 * and both end in Spawn. On clearing, Stop, Hide and Destroy follow in that order.
 */
namespace Arena.Game.Levels.Waves;

/// <summary>An enemy who was made with his level and waits for the moment when he comes.</summary>
internal sealed class WaveEnemy
{
    private readonly WaveUnitConfig _config;
    private readonly Crowding _crowding;
    private readonly Transform _pointOfInterest;
    private readonly Vector3 _spawnPosition;
    private readonly EnemyController _controller;
    private readonly CoroutineContainer _spawnRoutine;
    private readonly bool _isInstant;

    public WaveEnemy(
        IUnit unit, WaveUnitConfig config, Vector3 spawnPosition, Transform pointOfInterest, bool isInstant, Crowding crowding)
    {
        (Unit, _config, _crowding) = (unit, config, crowding);
        (_spawnPosition, _pointOfInterest, _isInstant) = (spawnPosition, pointOfInterest, isInstant);
        _controller = Object.Require<EnemyController>();
        if (isInstant) StandReady();
        _spawnRoutine = new(unit.World);
        // Only added here; the delay runs from Enter.
        _spawnRoutine.Add(SpawnLater());
    }

    public IUnit Unit { get; }

    /// <summary>Can be called before his time.</summary>
    public bool IsPending => _config.InterruptDelay && !Unit.State.Attributes.Has(UnitAttributesUtility.Dead) && !Object.IsActive;

    private SceneObject Object => Unit.Body.Transform.Object;

    public void Enter()
    {
        // A delay that is running is not started over.
        if (!_spawnRoutine.IsPlaying) _spawnRoutine.TryStart();
    }

    public void SpawnNow()
    {
        // The delay must end first, or it would spawn him a second time.
        Stop();
        Spawn();
    }

    public void Stop() => _spawnRoutine.Stop();

    public void Hide()
    {
        // The unit may be gone by now, and then there is nothing to switch off.
        if (!Unit.IsAlive()) return;
        _controller.EnableAI = false;
        Object.SetActive(false);
    }

    public void Destroy()
    {
        if (Unit.IsAlive()) Unit.Body.Destroy();
    }

    private void StandReady()
    {
        // The AI goes off before the object becomes active, so that he does not act before his
        // wave.
        _controller.EnableAI = false;
        var body = Unit.Body;
        // FindRoom counts each call as one more unit at the place, so it is asked once per enemy.
        // With a radius of 0.5 the second one stands 1 away from the point.
        body.Transform.Position = _crowding.FindRoom(_pointOfInterest.Position, body.Radius);
        body.Transform.Rotation = _pointOfInterest.Rotation;
        Object.SetActive(true);
    }

    private IEnumerator SpawnLater()
    {
        yield return Wait.Seconds(_config.SpawnDelay);
        Spawn();
    }

    private void Spawn()
    {
        // One who stood there idle may have fallen before his wave began.
        if (!Unit.IsAlive() || Unit.IsDyingOrDead()) return;
        // He has his place already and must not be moved back to the spawn point.
        if (_isInstant)
        {
            _controller.EnableAI = true;
            _controller.Tactic = EnemyTactic.Wait;
            return;
        }

        // Room is sought only now, so places go by order of arrival. He is moved while still
        // hidden and does not show up elsewhere first.
        Unit.Body.Transform.Position = _crowding.FindRoom(_spawnPosition, Unit.Body.Radius);
        Object.SetActive(true);
        // The destination is set before the AI starts.
        _controller.MoveToSpawnPosition(_pointOfInterest.Position);
        _controller.EnableAI = true;
        _controller.Tactic = EnemyTactic.Spawning;
    }
}
