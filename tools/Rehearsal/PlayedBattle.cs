using Arena.Common.Metagame.Core;
using Arena.Content.Arenas;
using Arena.Content.Units;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Levels.Schemes;

namespace Arena.Rehearsal;

/// <summary>A level, played by a program.</summary>
public sealed class PlayedBattle
{
    private const int FramesPerSecond = 60;
    private const int LongestStart = 60 * FramesPerSecond;

    private readonly WindowSkipper _windows;
    private readonly int _level;

    /// <param name="level">Number in the campaign. Enemies are as strong as it says.</param>
    /// <param name="seed">The same battle for the same number.</param>
    /// <param name="attention">How good the player is, from 0 to 1.</param>
    /// <param name="fight">Name of another fight than the campaign's.</param>
    /// <param name="write">Writes a fight of one's own.</param>
    /// <param name="withAllSkills">Plays in place of the first hero, with his whole tree.</param>
    /// <param name="hero">Plays in place of the first hero, with the skills that he starts with.</param>
    /// <param name="prepare">Moves the saved game on to the level, in place of skipping there.</param>
    public PlayedBattle(
        int level, int seed, float attention = 0.4f, string? fight = null, Func<UnitPresets, LevelScheme>? write = null,
        HeroDefinition? withAllSkills = null, CharacterId? hero = null, Action<ArenaGame>? prepare = null)
    {
        _level = level;
        World = ArenaGame.CreateWorld(seed, Log);
        Game = new(World, new MemoryStore(), new GameSet(typeof(PlayedBattle).Assembly));
        var levels = Game.Set.Settings.LevelsGenerator.Levels;
        if (write is not null) Play(levels, write(Game.Set.Units));
        else if (fight is not null) Play(levels, levels.Schemes.First(scheme => scheme.AssetName == fight));
        Player = new(Game, attention);
        _windows = new(Game);
        Game.StartInBattle(prepare ?? (game => game.SkipTo(level, withAllSkills?.Id ?? hero, allSkills: withAllSkills is not null)));
        var flow = Game.Container.Resolve<GameStateMachine>();
        for (var frame = 0; frame < LongestStart && flow.ActiveState is not GameLoopState; frame++) World.Loop.StepFrames(1);
    }

    /// <summary>After each frame.</summary>
    public event Action? Stepped;

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public ArenaGame Game { get; }
    public RobotPlayer Player { get; }
    public IUnit? Hero => Game.Container.Resolve<IUnitFactory>().Player;
    public bool IsWon => Game.Container.Resolve<ICurrentLevelService>().LevelNumber > _level;
    public bool IsLost => !IsWon && Hero.IsAlive() && Hero.IsDyingOrDead();

    /// <summary>Of game time.</summary>
    public float Seconds { get; private set; }

    /// <summary>At a place of its own for each fight.</summary>
    public static void Play(LevelsDatabase levels, LevelScheme fight)
    {
        var place = ArenaList.All[fight.AssetName.Length % ArenaList.All.Count].Name;
        levels.EnableDebug = true;
        levels.DebugLevel = new() { Scene = new(place), Scheme = fight, IsBoss = fight.IsBoss, OnLoopType = LevelLoopType.Any };
    }

    public void Step()
    {
        Player.Act();
        _windows.Act();
        World.Loop.StepFrames(1);
        Seconds += World.Clock.DeltaTime;
        Stepped?.Invoke();
    }

    /// <summary>False when it takes longer than this.</summary>
    public bool PlayToTheEnd(float longest = 300)
    {
        for (var frame = 0; frame < longest * FramesPerSecond; frame++)
        {
            if (IsWon || IsLost) return true;
            Step();
        }

        return false;
    }
}
