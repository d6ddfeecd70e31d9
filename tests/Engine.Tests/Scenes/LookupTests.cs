/*
 * Checks how components and objects are found by type, path, tag and activity, on a chain of body,
 * arm and hand. Switching the hand off halfway shows which searches leave out inactive objects
 * unless told otherwise.
 */
namespace Arena.Engine.Tests.Scenes;

public class LookupTests
{
    [Fact]
    public void Components_and_objects_are_found_by_what_they_are()
    {
        var test = new TestWorld();
        var body = test.Object("body", new ScriptedComponent());
        var hand = new SceneObject(new SceneObject(body, "arm"), "hand") { Tag = "grip" };
        var watch = hand.Add<ScriptedComponent>();
        hand.Add<Ring>();

        // An interface works as well as a class: the scripted component matches, the ring doesn't.
        Assert.Same(watch, hand.Get<IUpdate>());
        Assert.Same(hand, body.FindChild("arm/hand"));
        // A path starts at the direct children and isn't searched for deeper down, so the hand is
        // found only by way of the arm.
        Assert.Null(body.FindChild("hand"));
        Assert.Same(hand, test.World.Objects.FindWithTag("grip"));
        Assert.Same(body.Get<ScriptedComponent>(), hand.Parent!.GetInParents<ScriptedComponent>());
        Assert.Contains("'body' has no Ring", Assert.Throws<InvalidOperationException>(body.Require<Ring>).Message);

        hand.SetActive(false);
        Assert.Null(body.GetInChildren<Ring>());
        Assert.NotNull(body.GetInChildren<Ring>(includeInactive: true));
        Assert.Null(test.World.Objects.FindWithTag("grip"));
        var found = new List<ScriptedComponent>();
        test.World.Objects.FindAll(found, includeInactive: true);
        // The inactive hand is included, after the body above it.
        Assert.Equal([body.Require<ScriptedComponent>(), watch], found);
    }

    private sealed class Ring : Component;
}
