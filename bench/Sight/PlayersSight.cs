using Arena.Engine.Scenery;
using Arena.Game.Cameras;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;
using Arena.Game.Units;

namespace Arena.Bench.Sight;

/// <summary>Whom the player sees in a battle: who is inside the picture, with neither a figure nor the arena before him.</summary>
internal sealed class PlayersSight(World world, IActiveEnemyProvider enemies, PlaceModel place)
{
    /// <summary>Of ordinary blows, and of an ultimate's.</summary>
    private const float Reach = 2, ShowReach = 3;

    private readonly ScenerySight _scenery = new(place, world.Drawing);

    private IEnumerable<IUnit> Standing =>
        enemies.ActiveEnemy.Select(static enemy => enemy.Unit).Where(static unit => !unit.IsDyingOrDead());

    /// <summary>Once in every frame, before anything else is asked.</summary>
    public void Look() => _scenery.LookFrom(world.Drawing.MainCamera!);

    public bool Sees(IUnit unit, IUnit hero)
    {
        var camera = world.Drawing.MainCamera!;
        var eye = camera.Transform.Position;
        var others = Standing.Append(hero).Where(other => other != unit).Select(Silhouette.Of).ToArray();
        return Silhouette.Of(unit).Marks.Count(IsSeen) >= 2;

        bool IsSeen(Vector3 mark) =>
            camera.InCameraView(mark) && !others.Any(other => other.Covers(mark, eye)) && !_scenery.IsBlocked(mark);
    }

    /// <summary>
    /// Whether he is seen, and his victim, or at least half of the crowd around him. Null while he shows neither a finisher nor an
    /// ultimate.
    /// </summary>
    public bool? LookAtShow(IUnit hero)
    {
        if (hero.CombatManager.ActiveSkills.ActiveSkill is not { Family: SkillFamilies.Ultimate }) return null;
        if (!Sees(hero, hero)) return false;
        if (FindTarget(hero) is { } victim) return Sees(victim, hero);
        var crowd = Within(ShowReach, hero).ToArray();
        return crowd.Count(enemy => Sees(enemy, hero)) * 2 >= crowd.Length;
    }

    /// <summary>Whom he hits, or else the nearest whom he could.</summary>
    public IUnit? FindVictim(IUnit hero)
    {
        var target = FindTarget(hero);
        return Within(Reach, hero).MinBy(enemy => enemy == target ? 0 : UnitUtils.DistanceBetweenCenters(hero, enemy));
    }

    /// <summary>One skill may run another.</summary>
    private static IUnit? FindTarget(IUnit hero) => hero.CombatManager.ActiveSkills.AllSkills
        .Where(static skill => skill.Status == SkillStatus.Running).Select(static skill => skill.Target).OfType<UnitSkillTarget>()
        .FirstOrDefault(target => target.HasTarget && target.Unit != hero)?.Unit;

    private IEnumerable<IUnit> Within(float reach, IUnit hero) =>
        Standing.Where(enemy => UnitUtils.DistanceBetweenCenters(hero, enemy) < reach);
}
