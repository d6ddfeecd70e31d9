using Arena.Content.Arenas;
using Arena.Engine.Scenery;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units;

namespace Arena.Bench.Sight;

/// <summary>In how many frames of a battle, or of several, somebody could not be seen.</summary>
/// <param name="Hero">In all frames.</param>
/// <param name="Victim">In those with an enemy within the hero's reach.</param>
/// <param name="Show">Either of them, in those of finishers and ultimates.</param>
internal sealed record WatchedBattle(Missed Hero, Missed Victim, Missed Show)
{
    /// <summary>The view first comes from the lobby.</summary>
    private const float FirstSecond = 1;

    private const float LongestBattle = 120;

    private static readonly PlaceLibrary Places = new();

    public static WatchedBattle operator +(WatchedBattle one, WatchedBattle other) =>
        new(one.Hero + other.Hero, one.Victim + other.Victim, one.Show + other.Show);

    public static WatchedBattle Play(PlayedBattle battle, RobotView view)
    {
        battle.Player.View = view;
        var flow = battle.Game.Container.Resolve<GameStateMachine>();
        var place = ArenaList.Named(battle.Game.Container.Resolve<ICurrentLevelService>().Current.Scene.Scene);
        var sight = new PlayersSight(battle.World, battle.Game.Container.Resolve<IActiveEnemyProvider>(), ModelOf(place));
        var (seenHero, seenVictim, seenShow) = (new Missed(), new Missed(), new Missed());
        while (flow.ActiveState is GameLoopState && battle.Seconds < LongestBattle)
        {
            battle.Step();
            sight.Look();
            if (battle.Seconds < FirstSecond || battle.Hero is not { } hero || hero.IsDyingOrDead()) continue;
            seenHero = seenHero.Count(sight.Sees(hero, hero));
            if (sight.FindVictim(hero) is { } victim) seenVictim = seenVictim.Count(sight.Sees(victim, hero));
            if (sight.LookAtShow(hero) is { } isSeen) seenShow = seenShow.Count(isSeen);
        }

        return new(seenHero, seenVictim, seenShow);
    }

    private static PlaceModel ModelOf(ArenaScenery place)
    {
        lock (Places) return Places.Get(place).GetAwaiter().GetResult();
    }
}
