using Arena.Common.Metagame.Services;
using Arena.Content.Combat;
using Arena.Content.Moves;
using Arena.Engine.Logging;
using Arena.Engine.Loop;
using Arena.Engine.Maths;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Services.Local;
using Arena.Game.Services.Remote;
using Arena.Game.Services.Reporting;

namespace Arena.Rehearsal;

/// <summary>
/// One seeded game in a monkey's paws, killed and restarted at random while the outside services fail at random.
/// Afterwards the robot has to go on from wherever the monkey has left it, and win a level.
/// </summary>
public sealed class MonkeyGame
{
    private const int FramesPerSecond = 60;
    private const int MonkeySeconds = 150;
    private const int RobotSeconds = 900;

    /// <summary>What the services log when they fail.</summary>
    private static readonly string[] ExpectedErrors =
    [
        "Could not resolve the dependencies of the cloud application", "The Cloud App is not initialized",
        "CloudRemoteDataService loading data ERROR",
    ];

    private readonly RandomSource _random;
    private readonly MemoryStore _saved = new();
    private readonly MemoryFolder _folder = new();
    private readonly HandTurnedTime _time = new();
    private readonly MemoryLogger _log = new();
    private readonly List<string> _complaints = [];
    private readonly List<string> _clicks = [];
    private readonly Ledger _ledger;
    private readonly int _firstLevel;
    private ArenaGame _game = null!;
    private Monkey _monkey = null!;

    public MonkeyGame(int seed)
    {
        _random = new(seed);
        _ledger = new(Complain);
        _firstLevel = _random.Range(1, 13);
    }

    /// <summary>The buttons that the monkey has clicked, as "window/name".</summary>
    public HashSet<string> Reached { get; } = [];

    private IExitableState? State => Get<GameStateMachine>().ActiveState;

    /// <summary>Returns what went wrong.</summary>
    public IReadOnlyList<string> Play()
    {
        Restart();
        for (var frame = 0; frame < MonkeySeconds * FramesPerSecond && _complaints.Count == 0; frame++)
        {
            Interfere();
            _monkey.Act();
            Step();
        }

        if (_complaints.Count == 0) LetTheRobotWin();
        return _complaints;
    }

    private void Restart()
    {
        if (_random.Chance(0.3f))
        {
            _time.Advance(TimeSpan.FromDays(1));
            _ledger.AllowGain();
        }

        var world = ArenaGame.CreateWorld(_random.Range(0, int.MaxValue), _log, _time);
        _game = new(world, _saved, new(typeof(MonkeyGame).Assembly));
        _game.Container.Instance<IDataFolder>(_folder);
        _game.Container.Instance<ICloudAnalyticService>(new AdCounter(_ledger));
        _monkey = new(world, _random);
        _monkey.Clicking += button => Reached.Add(Note(button));
        _ledger.Watch(_game);
        Get<LocalFaults>().CloudStatus = _random.Chance(0.2f)
            ? _random.Pick(Enum.GetValues<DependencyStatus>())
            : DependencyStatus.Available;
        _game.Start(new()
        {
            Prepare = () =>
            {
                _game.SkipTo(_firstLevel);
                return Task.CompletedTask;
            },
        });
    }

    private void Interfere()
    {
        if (AboutEvery(seconds: 60)) Restart();
        if (AboutEvery(seconds: 10)) SetFaults(share: 0.2f);

        // A monkey would take all day over a battle.
        if (State is not GameLoopState) return;
        if (AboutEvery(seconds: 6)) Get<ICheatSignalObserver>().Fire(new CompleteCampaignLevelCheatSignal());
        else if (AboutEvery(seconds: 14) && !_game.World.Clock.IsPaused) Get<IUnitFactory>().Player!.TakeHit(Hits.Light(Move.Jab, 100_000));
    }

    private void SetFaults(float share)
    {
        var faults = Get<LocalFaults>();
        faults.IsReachable = !_random.Chance(share);
        faults.FailsToLoadAds = _random.Chance(share);
        faults.FailsToDisplayAds = _random.Chance(share);
        faults.RefusesPurchases = _random.Chance(share);
        faults.FailsReviews = _random.Chance(share);
    }

    private void LetTheRobotWin()
    {
        SetFaults(share: 0);
        _monkey.Input.ReleaseAll();
        var robot = new ScreenRobot(_game, attention: 0.6f, _monkey.Input);
        robot.Pressing += button => Note(button);
        var frames = RobotSeconds * FramesPerSecond;
        PlayUntil<GamePreparedState, GameLoopState>();
        PlayUntil<MetaAfterLevelState, MetaAfterLevelState>();
        PlayUntil<GamePreparedState, GamePreparedState>();
        if (frames <= 0) Complain("The robot is stuck.");

        void PlayUntil<TOne, TOther>()
        {
            for (; frames > 0 && _complaints.Count == 0 && State is not (TOne or TOther); frames--)
            {
                robot.Act();
                Step();
            }
        }
    }

    private void Step()
    {
        _game.World.Loop.StepFrames(1);
        _ledger.Check();
        foreach (var error in _log.Errors)
            if (!ExpectedErrors.Any(error.Contains))
                Complain(error);
        _log.Clear();
    }

    private string Note(SeenButton button)
    {
        _clicks.Add($"{button.Window}/{button.Name}");
        return _clicks[^1];
    }

    private void Complain(string what) =>
        _complaints.Add($"{what} In {State?.GetType().Name}, after {string.Join(", ", _clicks.TakeLast(8))}.");

    private bool AboutEvery(int seconds) => _random.Range(0, seconds * FramesPerSecond) == 0;

    private T Get<T>() where T : class => _game.Container.Resolve<T>();

    private sealed class AdCounter(Ledger ledger) : ICloudAnalyticService
    {
        public bool IsInitialized => true;

        public void SendEvent(string eventId, Dictionary<string, object?>? args)
        {
            if (eventId == "AdWatched") ledger.AllowGain();
        }
    }
}
