using System.Collections;
using Arena.Engine.Motion;
using Arena.Engine.Routines;

namespace Arena.Engine.Tests.Stories;

/// <summary>A door that opens when the hero is near.</summary>
public class DoorTests
{
    [Fact]
    public void The_door_slides_up_for_the_hero_and_down_behind_him()
    {
        var test = new TestWorld();
        var hero = test.Object("hero");
        hero.Tag = "Player";
        hero.Transform.Position = new(0, 0, -10);
        var door = test.Object("door", new Door()).Transform;

        test.Step(60);
        Assert.Equal(0, door.Position.Y);

        hero.Transform.Position = new(0, 0, -2);
        test.Step(60);
        Assert.Equal(3, door.Position.Y);

        hero.Transform.Position = new(0, 0, 10);
        test.Step(60);
        Assert.Equal(0, door.Position.Y);
    }

    private sealed class Door : Component
    {
        protected override void OnStart() => StartRoutine(Guard());

        private IEnumerator Guard()
        {
            var hero = World.Objects.FindWithTag("Player")!.Transform;
            while (true)
            {
                yield return Wait.Until(() => IsNear(hero));
                Transform.MoveY(3, 0.4f);
                yield return Wait.Until(() => !IsNear(hero));
                Transform.MoveY(0, 0.4f);
            }
        }

        private bool IsNear(Transform hero) => Vector3.Distance(hero.Position, Transform.Position) < 4;
    }
}
