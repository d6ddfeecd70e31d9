/*
 * Puts a level and its hero into the scene and takes them out again. SetPlayer is the way in for a
 * hero: it records the request, waits until no other call is working, then lets HandleRequests
 * rebuild the level if asked and spawn the hero. PrepareLevel builds the loop from the current
 * scheme, StartLevel sets loop and hero going, and ClearLevel removes both. Overlapping calls
 * share the counters, the wanted hero and the busy flag.
 */
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels.Loop;

/// <summary>Builds, starts and clears one run of a level with its hero.</summary>
public interface IGameFactory
{
    ICurrentLevelService CurrentLevelService { get; }

    /// <summary>Null before the first preparation.</summary>
    ILevelLoop? Level { get; }

    IUnit? Player { get; }

    /// <summary>The attack tokens of this run.</summary>
    IBrainConfig BrainConfig { get; }

    bool IsPlayerReady { get; }
    IEnumerator PrepareLevel();
    void StartLevel();

    /// <summary>Ends when the hero is spawned. Of overlapping requests the last one wins.</summary>
    /// <param name="unit">The character to spawn.</param>
    /// <param name="regenerateLevel">Generates the level anew first.</param>
    IEnumerator SetPlayer(CharacterId unit, bool regenerateLevel);

    IEnumerator ClearLevel();
}

public sealed class GameFactory(
    ICurrentLevelService currentLevelService, IPhaseFactory phaseFactory, IUnitFactory unitFactory, ICharactersProvider charactersProvider,
    IBrainConfig baseBrainConfig, World world) : IGameFactory
{
    private IBrainConfig? _levelsBrainConfig;
    /// <summary>
    /// Overwritten by each request, so whoever handles the requests spawns the latest choice.
    /// </summary>
    private CharacterId? _wantedPlayer;

    // Requests are counted, and count as done only at the end: one that fails or is stopped halfway is left to the next.
    private int _playerRequests, _playerRequestsDone;
    private int _levelRequests, _levelRequestsDone;
    private bool _isBusy;

    public ICurrentLevelService CurrentLevelService => currentLevelService;
    public ILevelLoop? Level { get; private set; }
    public IUnit? Player { get; private set; }
    public IBrainConfig BrainConfig => _levelsBrainConfig ?? baseBrainConfig;
    public bool IsPlayerReady { get; private set; }

    public IEnumerator PrepareLevel()
    {
        var scheme = currentLevelService.Current.Scheme;
        // Settings without a phase give null and are dropped by OfType, so the level is played
        // without them.
        Level = new LevelLoop([.. scheme.Phases.Select(phaseFactory.Build).OfType<IPhase>()], world);
        _levelsBrainConfig = scheme.BrainConfig;
        yield return Level.Prepare();
    }

    public void StartLevel()
    {
        Level?.PLay();
        // The hero is spawned beforehand but set active only here, along with the first phase. A
        // missing or dead one is skipped.
        if (Player.IsAlive()) Player.IsActive = true;
    }

    public IEnumerator SetPlayer(CharacterId unit, bool regenerateLevel)
    {
        IsPlayerReady = false;
        _wantedPlayer = unit;
        // Suppose a second call arrives while the first is spawning. The count goes to 2, the
        // first call marks 1 as done, sees 1 and 2 differ and handles the second as well. The
        // second call then finds 2 and 2 and ends without spawning again.
        _playerRequests++;
        if (regenerateLevel) _levelRequests++;
        while (_isBusy) yield return null;
        _isBusy = true;
        try
        {
            // Further requests may come meanwhile.
            while (_playerRequestsDone != _playerRequests || _levelRequestsDone != _levelRequests) yield return HandleRequests();
            IsPlayerReady = true;
        }
        finally
        {
            // Also runs if the work throws or the coroutine is disposed. The counts then still
            // differ, so the next caller takes over what was left.
            _isBusy = false;
        }
    }

    public IEnumerator ClearLevel()
    {
        // The phases are cleared while the hero still exists; he goes last.
        if (Level is not null) yield return Level.Clear();
        DestroyPlayer();
    }

    private IEnumerator HandleRequests()
    {
        while (_levelRequestsDone != _levelRequests)
        {
            // Noted before the work, so a request that comes during the rebuild leaves the counts
            // unequal and the loop runs once more.
            var levelRequest = _levelRequests;
            // Reset comes first, because PrepareLevel reads the current level and would otherwise
            // build the old one again.
            currentLevelService.Reset();
            yield return ClearLevel();
            yield return PrepareLevel();
            _levelRequestsDone = levelRequest;
        }

        // Read after the level loop, so requests that came during the rebuild are served by this
        // one spawn.
        var playerRequest = _playerRequests;
        DestroyPlayer();
        yield return SpawnPLayer(_wantedPlayer!);
        _playerRequestsDone = playerRequest;
    }

    private IEnumerator SpawnPLayer(CharacterId unit)
    {
        var preset = charactersProvider.GetInfo(unit)?.Preset ?? throw new InvalidOperationException($"There is no hero '{unit}'.");
        var places = world.Objects.Find<PlayerSpawnPoint>()
            ?? throw new InvalidOperationException($"The scene '{world.Scenes.ActiveScene}' has no {nameof(PlayerSpawnPoint)}.");
        // The place comes from the current scheme, so a rebuild has to be finished before the hero
        // is spawned.
        var place = places.Get(currentLevelService.Current.Scheme.PlayerSpawnPoint);
        yield return null;
        Player = unitFactory.CreateUnit(preset, place.Position, isBot: false);
        Player.Body.Transform.Rotation = place.Rotation;
        // Switched on only after his rotation is set, so he appears facing the right way.
        Player.Body.Transform.Object.SetActive(true);
    }

    private void DestroyPlayer()
    {
        if (Player.IsAlive()) Player.Body.Transform.Object.Destroy();
        // Cleared even if he was already dead, so Player doesn't keep pointing to a former hero.
        Player = null;
    }
}
