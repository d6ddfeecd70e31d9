using Arena.Content.Demonstrations;
using Arena.Engine.Maths;
using Arena.Game.Foundation.Values;
using Arena.Game.Units;

namespace Arena.Bench.Units;

/// <summary>One frame of a hero who runs about among twelve enemies who circle round him. Nobody strikes.</summary>
public static class UnitsBench
{
    private static readonly string[] Enemies = ["Thug", "Hood", "Punk", "Gunman", "Gunner", "Lobber", "Acrobat", "Brute"];

    public static void Run()
    {
        var world = new World(new() { Logger = new MemoryLogger(), Seed = 1, Layers = ArenaLayers.CreateTable() });
        ArenaLayers.SetUp(world.Physics.Matrix, world.Layers);
        var ground = new TrainingGround(world);
        var hero = ground.EnterHero("Lynx");
        var enemies = new IUnit[12];
        for (var i = 0; i < enemies.Length; i++)
            enemies[i] = ground.EnterEnemy(Enemies[i % Enemies.Length], Angles.DirectionOf(i * 30) * 6);

        Figure.Measure("units.frame", () =>
        {
            hero.Movement.Move(Way(hero.Body.Position, distance: 3), isRun: true);
            foreach (var enemy in enemies)
                enemy.Movement.MoveAndLook(Way(enemy.Body.Position, distance: 6), -enemy.Body.Position.ToGround(), isRun: false);
            world.Loop.StepFrames(1);
        }, goalMicroseconds: 1000);
    }

    /// <summary>Round the middle of the arena, and back to that distance from it.</summary>
    private static Vector2 Way(Vector3 position, float distance)
    {
        var outwards = position.ToGround();
        return new Vector2(outwards.Y, -outwards.X) - outwards * (outwards.Length() - distance);
    }
}
