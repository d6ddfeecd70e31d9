using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels.Loop;

/// <summary>Builds, starts and clears one run of a level with its hero.</summary>
public interface IGameFactory
{
    ICurrentLevelService CurrentLevelService { get; }

    /// <summary>None before the first preparation.</summary>
    ILevelLoop? Level { get; }

    IUnit? Player { get; }

    /// <summary>How the enemies of this run take turns.</summary>
    IBrainConfig BrainConfig { get; }

    bool IsPlayerReady { get; }
    IEnumerator PrepareLevel();
    void StartLevel();

    /// <summary>Ends when the hero stands there. Of wishes that overlap, the last one holds.</summary>
    /// <param name="unit">Who he is to be.</param>
    /// <param name="regenerateLevel">Makes another level too.</param>
    IEnumerator SetPlayer(CharacterId unit, bool regenerateLevel);

    IEnumerator ClearLevel();
}

public sealed class GameFactory(
    ICurrentLevelService currentLevelService, IPhaseFactory phaseFactory, IUnitFactory unitFactory, ICharactersProvider charactersProvider,
    IBrainConfig baseBrainConfig, World world) : IGameFactory
{
    private IBrainConfig? _levelsBrainConfig;
    private CharacterId? _wantedPlayer;

    // Wishes are counted, and count as fulfilled only at the end: one that fails or is stopped halfway is left to the next.
    private int _playerWishes, _playerWishesDone;
    private int _levelWishes, _levelWishesDone;
    private bool _isBusy;

    public ICurrentLevelService CurrentLevelService => currentLevelService;
    public ILevelLoop? Level { get; private set; }
    public IUnit? Player { get; private set; }
    public IBrainConfig BrainConfig => _levelsBrainConfig ?? baseBrainConfig;
    public bool IsPlayerReady { get; private set; }

    public IEnumerator PrepareLevel()
    {
        var scheme = currentLevelService.Current.Scheme;
        Level = new LevelLoop([.. scheme.Phases.Select(phaseFactory.Build).OfType<IPhase>()], world);
        _levelsBrainConfig = scheme.BrainConfig;
        yield return Level.Prepare();
    }

    public void StartLevel()
    {
        Level?.PLay();
        if (Player.IsAlive()) Player.IsActive = true;
    }

    public IEnumerator SetPlayer(CharacterId unit, bool regenerateLevel)
    {
        IsPlayerReady = false;
        _wantedPlayer = unit;
        _playerWishes++;
        if (regenerateLevel) _levelWishes++;
        while (_isBusy) yield return null;
        _isBusy = true;
        try
        {
            // Further wishes may come meanwhile.
            while (_playerWishesDone != _playerWishes || _levelWishesDone != _levelWishes) yield return FulfilWishes();
            IsPlayerReady = true;
        }
        finally
        {
            _isBusy = false;
        }
    }

    public IEnumerator ClearLevel()
    {
        if (Level is not null) yield return Level.Clear();
        DestroyPlayer();
    }

    private IEnumerator FulfilWishes()
    {
        while (_levelWishesDone != _levelWishes)
        {
            var levelWish = _levelWishes;
            currentLevelService.Reset();
            yield return ClearLevel();
            yield return PrepareLevel();
            _levelWishesDone = levelWish;
        }

        var playerWish = _playerWishes;
        DestroyPlayer();
        yield return SpawnPlayer(_wantedPlayer!);
        _playerWishesDone = playerWish;
    }

    private IEnumerator SpawnPlayer(CharacterId unit)
    {
        var preset = charactersProvider.GetInfo(unit)?.Preset ?? throw new InvalidOperationException($"There is no hero '{unit}'.");
        var places = world.Objects.Find<PlayerSpawnPoint>()
            ?? throw new InvalidOperationException($"The scene '{world.Scenes.ActiveScene}' has no {nameof(PlayerSpawnPoint)}.");
        var place = places.Get(currentLevelService.Current.Scheme.PlayerSpawnPoint);
        yield return null;
        Player = unitFactory.CreateUnit(preset, place.Position, isBot: false);
        Player.Body.Transform.Rotation = place.Rotation;
        Player.Body.Transform.Object.SetActive(true);
    }

    private void DestroyPlayer()
    {
        if (Player.IsAlive()) Player.Body.Transform.Object.Destroy();
        Player = null;
    }
}
