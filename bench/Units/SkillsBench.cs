using Arena.Bench.Playing;
using Arena.Engine.Input;
using Arena.Engine.Maths;
using Arena.Game.Skills;
using Arena.Game.Units;

namespace Arena.Bench.Units;

/// <summary>A hero among twelve enemies: what their minds ask in every frame, and a frame in which he strikes as fast as he can.</summary>
public static class SkillsBench
{
    public static void Run()
    {
        var fight = new Fight("Lynx");
        var enemies = new IUnit[12];
        for (var i = 0; i < enemies.Length; i++)
        {
            var place = Angles.DirectionOf(i * 30) * 3;
            enemies[i] = fight.AddEnemy(i % 2 == 0 ? "Thug" : "Brute", new(place.X, place.Z));
        }

        Figure.Measure("skills.ready", () =>
        {
            foreach (var enemy in enemies) enemy.CombatManager.SkillTaskManager.GetPreparedSkill(SkillFamilies.Attack);
        }, goalMicroseconds: 20);

        var frame = 0;
        Figure.Measure("skills.fight", () =>
        {
            if (frame++ % 12 == 0) fight.Player.Hold(Key.MouseLeft);
            else fight.Player.Release(Key.MouseLeft);
            foreach (var enemy in enemies) enemy.State.ReceiveHealth(100);
            fight.Step();
        }, goalMicroseconds: 1000, goalBytes: BattleBench.MeanGarbage);
    }
}
