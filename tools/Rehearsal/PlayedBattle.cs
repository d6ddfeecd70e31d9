using Arena.Content;
using Arena.Engine;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Game.Levels;
using Arena.Game.Units;

namespace Arena.Rehearsal;

/// <summary>A level of the campaign, played to its end by a program.</summary>
public sealed class PlayedBattle
{
    private const int FramesPerSecond = 60;

    private readonly ArenaGame _game;
    private readonly RobotPlayer _player;
    private readonly int _level;

    public PlayedBattle(int level, int seed, float attention = 0.4f)
    {
        _level = level;
        World = ArenaGame.CreateWorld(seed, Log);
        _game = new(World, new MemoryStore(), typeof(RobotPlayer).Assembly);
        _game.Skip(level);
        _player = new(_game, attention);
        _game.Start();
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public ArenaGame Game => _game;
    public IUnit? Hero => _game.Container.Resolve<IUnitFactory>().Player;
    public bool IsWon => _game.Container.Resolve<ICurrentLevelService>().LevelNumber > _level;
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
