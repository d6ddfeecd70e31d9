using Arena.Bench.Playing;
using Arena.Content;
using Arena.Engine.Audio;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units;

namespace Arena.Bench.Sounds;

/// <summary>A battle together with all that the loudspeakers would get.</summary>
internal sealed class RecordedBattle
{
    private const int StepsBetweenGatherings = 90;
    private const float Near = 1.6f;

    private readonly PlayedBattle _battle;
    private readonly GameStateMachine _flow;
    private readonly IReadOnlyList<EnemyController> _enemies;
    private readonly float[] _pairs = new float[Samples.Rate / 60 * 2];

    private int _steps;

    public RecordedBattle(PlayedBattle battle)
    {
        _battle = battle;
        _flow = Game.Container.Resolve<GameStateMachine>();
        _enemies = Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        Game.Set.Sounds.Make(battle.Log).Wait();
    }

    public ArenaGame Game => _battle.Game;
    public bool IsFighting => _flow.ActiveState is GameLoopState;

    /// <summary>Nobody dies, and again and again all enemies stand around the hero.</summary>
    public bool IsCrowd { get; init; }

    public List<float> Left { get; } = [];
    public List<float> Right { get; } = [];

    /// <summary>The most that the limiter has taken away, in decibels.</summary>
    public double DeepestDip { get; private set; }

    /// <summary>How many enemies were hurt in one frame.</summary>
    public int MostHits { get; private set; }

    /// <summary>All other sounds are silent. Nothing else differs, so battles with the same seed go the same way.</summary>
    public RecordedBattle Only(string sound)
    {
        foreach (var settings in Game.Set.Settings.SoundsDatabase.Sounds.Where(settings => settings.Key != sound)) settings.Volume = 0;
        foreach (var place in (string[])["ambience", "distant sounds"]) Game.World.Objects.FindNamed(place)?.SetActive(false);
        return this;
    }

    public RecordedBattle WithoutMusic()
    {
        Game.Container.Resolve<IMusicManager>().Mute();
        return this;
    }

    public RecordedBattle Play(float longest)
    {
        while (IsFighting && _battle.Seconds < longest) Step();
        return this;
    }

    public void Step()
    {
        if (IsCrowd && _battle.Hero is { } hero) KeepTogether(hero);

        float[] health = [.. _enemies.Select(enemy => enemy.Unit.State.Health.Value)];
        _battle.Step();
        MostHits = Math.Max(MostHits, _enemies.Zip(health).Count(pair => pair.First.Unit.State.Health.Value < pair.Second));
        Record();
    }

    private void KeepTogether(IUnit hero)
    {
        hero.Health.Receive(1000);
        BattleBench.Heal(_enemies);
        if (_steps++ % StepsBetweenGatherings != 0) return;
        for (var i = 0; i < _enemies.Count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / _enemies.Count);
            _enemies[i].Unit.Body.ForceMoveTo(hero.Body.Position + new Vector3(sin, 0, cos) * Near);
        }
    }

    private void Record()
    {
        Game.World.Mixer.Read(_pairs);
        for (var i = 0; i < _pairs.Length; i += 2)
        {
            Left.Add(_pairs[i]);
            Right.Add(_pairs[i + 1]);
        }

        DeepestDip = Math.Max(DeepestDip, -20 * Math.Log10(Game.World.Mixer.LimiterGain));
    }
}
