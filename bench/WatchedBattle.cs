using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;
using Arena.Game.Units;

namespace Arena.Bench;

/// <summary>In how many frames of a battle, or of several, somebody was hidden.</summary>
/// <param name="Close">Frames with an enemy within the hero's reach.</param>
internal sealed record WatchedBattle(int Frames, int HeroHiddenIn, int Close, int VictimHiddenIn)
{
    private const float Reach = 2;

    /// <summary>The view first comes from the lobby.</summary>
    private const float FirstSecond = 1;

    private const float LongestBattle = 120;

    /// <summary>Share of all frames in percent.</summary>
    public double HeroHidden => 100.0 * HeroHiddenIn / Frames;

    /// <summary>Share of the close frames in percent.</summary>
    public double VictimHidden => 100.0 * VictimHiddenIn / Close;

    public static WatchedBattle operator +(WatchedBattle one, WatchedBattle other) => new(
        one.Frames + other.Frames, one.HeroHiddenIn + other.HeroHiddenIn,
        one.Close + other.Close, one.VictimHiddenIn + other.VictimHiddenIn);

    public static WatchedBattle Play(PlayedBattle battle, RobotView view)
    {
        battle.Player.View = view;
        var flow = battle.Game.Container.Resolve<GameStateMachine>();
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        var watched = new WatchedBattle(0, 0, 0, 0);
        while (flow.ActiveState is GameLoopState && battle.Seconds < LongestBattle)
        {
            battle.Step();
            if (battle.Seconds > FirstSecond && battle.Hero is { } hero && !hero.IsDyingOrDead())
                watched += Look(battle.World.Drawing.MainCamera!.Transform.Position, hero, enemies.Select(enemy => enemy.Unit));
        }

        return watched;
    }

    private static WatchedBattle Look(Vector3 eye, IUnit hero, IEnumerable<IUnit> enemies)
    {
        var standing = enemies.Where(enemy => !enemy.IsDyingOrDead()).ToArray();
        var own = Silhouette.Of(hero);
        var isHidden = own.IsHiddenBy(standing.Select(Silhouette.Of), eye);
        if (FindVictim(hero, standing) is not { } victim) return new(1, isHidden ? 1 : 0, 0, 0);
        return new(1, isHidden ? 1 : 0, 1, Silhouette.Of(victim).IsHiddenBy([own], eye) ? 1 : 0);
    }

    /// <summary>Whom he hits, or else the nearest whom he could.</summary>
    private static IUnit? FindVictim(IUnit hero, IUnit[] standing)
    {
        var target = (hero.CombatManager.ActiveSkills.ActiveSkill?.Target as UnitSkillTarget)?.Unit;
        return standing.Where(enemy => UnitUtils.DistanceBetweenCenters(hero, enemy) < Reach)
            .MinBy(enemy => enemy == target ? 0 : UnitUtils.DistanceBetweenCenters(hero, enemy));
    }
}
