using Arena.Content;
using Arena.Engine;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Game.Levels;
using Arena.Game.Levels.Schemes;
using Arena.Game.Units;

namespace Arena.Rehearsal;

/// <summary>A level, played by a program.</summary>
public sealed class PlayedBattle
{
    private const int FramesPerSecond = 60;

    private readonly RobotPlayer _player;
    private readonly int _level;

    /// <param name="level">Number in the campaign. Enemies are as strong as it says.</param>
    /// <param name="seed">The same battle for the same number.</param>
    /// <param name="attention">How good the player is, from 0 to 1.</param>
    /// <param name="fight">Another fight than the campaign's.</param>
    /// <param name="place">Where that is.</param>
    public PlayedBattle(int level, int seed, float attention = 0.4f, LevelScheme? fight = null, string place = "rooftop")
    {
        _level = level;
        World = ArenaGame.CreateWorld(seed, Log);
        Game = new(World, new MemoryStore(), typeof(PlayedBattle).Assembly);
        if (fight is not null)
        {
            var levels = Game.Set.Settings.LevelsGenerator.Levels;
            levels.EnableDebug = true;
            levels.DebugLevel = new() { Scene = new(place), Scheme = fight, IsBoss = fight.IsBoss, OnLoopType = LevelLoopType.Any };
        }

        Game.Skip(level);
        _player = new(Game, attention);
        Game.Start();
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public ArenaGame Game { get; }
    public IUnit? Hero => Game.Container.Resolve<IUnitFactory>().Player;
    public bool IsWon => Game.Container.Resolve<ICurrentLevelService>().LevelNumber > _level;
    public bool IsLost => !IsWon && Hero.IsAlive() && Hero.IsDyingOrDead();

    /// <summary>Of game time.</summary>
    public float Seconds { get; private set; }

    public void Step()
    {
        _player.Act();
        World.Loop.StepFrames(1);
        Seconds += World.Clock.DeltaTime;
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
