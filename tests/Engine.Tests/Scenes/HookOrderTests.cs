/*
 * Pins the order in which components receive their hooks, both within one frame and across
 * switching and destroying. Recording components write into a shared list, which is compared as a
 * whole after each step. Two small components of its own, one with an order number, show how
 * updates of different objects are sorted.
 */
namespace Arena.Engine.Tests.Scenes;

public class HookOrderTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void Hooks_follow_activity()
    {
        var parent = new SceneObject(_test.World, "parent");
        var child = new SceneObject(parent, "child");
        child.Add<ScriptedComponent>(component => component.Heard = _heard);
        // The root starts out switched off, so the child below it hears nothing, not even
        // "created".
        _test.Step();
        Assert.Empty(_heard);

        parent.SetActive(true);
        // Switching on calls these two inside SetActive. "start" waits for the next step and comes
        // before the first fixed update.
        Assert.Equal(["created", "enabled"], _heard);
        _test.Step();
        Assert.Equal(["created", "enabled", "start", "fixed", "update", "animate", "late", "rig"], _heard);

        _heard.Clear();
        // Off and on again repeats "disabled" and "enabled" but neither "created" nor "start",
        // which belong to the first time.
        parent.SetActive(false);
        parent.SetActive(true);
        parent.Destroy();
        Assert.Equal(["disabled", "enabled"], _heard);
        // Only the parent counts as gone at once. The child lives through one more whole frame and
        // hears "disabled" and "destroyed" at the end of it.
        Assert.True(child.IsAlive());
        _test.Step();
        Assert.Equal(["disabled", "enabled", "fixed", "update", "animate", "late", "rig", "disabled", "destroyed"], _heard);
        Assert.False(child.IsAlive());
        Assert.Empty(_test.Log.Errors);
    }

    [Fact]
    public void Switching_a_component_touches_nothing_else()
    {
        var other = new ScriptedComponent();
        var switched = new ScriptedComponent { Heard = _heard };
        var owner = _test.Object("owner", switched, other);
        var routine = switched.StartRoutine(Forever());

        // Unlike switching off the object, this leaves the component's routines running and its
        // neighbours untouched.
        switched.IsEnabled = false;
        _test.Step();

        Assert.Equal(["created", "enabled", "disabled"], _heard);
        Assert.True(routine!.IsRunning);
        Assert.True(owner.IsActive);
        Assert.Contains("update", other.Heard);
    }

    [Fact]
    public void Who_joins_in_the_middle_of_a_frame_is_started_before_its_first_update()
    {
        var late = new SceneObject(_test.World, "late");
        late.Add<ScriptedComponent>(component => component.Heard = _heard);
        // Switched on during the update phase, the late object has missed the fixed and normal
        // updates of this frame. It must still hear "start" before "animate", the first phase it
        // takes part in.
        _test.Object("early", new ScriptedComponent { Updated = () => late.SetActive(true) });

        _test.Step();

        Assert.Equal(["created", "enabled", "start", "animate", "late", "rig"], _heard);
    }

    [Fact]
    public void Order_numbers_come_before_the_order_of_activation()
    {
        _test.Object("one", new Plain("one", _heard));
        _test.Object("early", new Early(_heard));
        var two = _test.Object("two", new Plain("two", _heard));
        _test.Step();
        Assert.Equal(["early", "one", "two"], _heard);

        _heard.Clear();
        var one = _test.World.Objects.FindNamed("one")!;
        one.SetActive(false);
        // Activating again moves it behind others with the same order number, so "two" now comes
        // first. "early" keeps its place because of its number.
        one.SetActive(true);
        _test.Step();
        Assert.Equal(["early", "two", "one"], _heard);
        Assert.True(two.IsActive);
    }

    private static System.Collections.IEnumerator Forever()
    {
        while (true) yield return null;
    }

    private sealed class Plain(string name, List<string> heard) : Component, IUpdate
    {
        public void Update(float deltaTime) => heard.Add(name);
    }

    /// <summary>
    /// Puts it ahead of components without the attribute, although "one" is activated before it in
    /// the test.
    /// </summary>
    [UpdateOrder(-10)]
    private sealed class Early(List<string> heard) : Component, IUpdate
    {
        public void Update(float deltaTime) => heard.Add("early");
    }
}
