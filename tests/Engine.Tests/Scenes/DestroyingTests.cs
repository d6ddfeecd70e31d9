/*
 * Pins the two stages of destroying. Destroy makes the object itself count as gone at once, while
 * its children and the destroyed hook wait for the next step of the world. The tests act between
 * these two moments, or from within hooks, and then check who survived, what was heard and which
 * subscriptions ended.
 */
using Arena.Engine.Reactive;

namespace Arena.Engine.Tests.Scenes;

public class DestroyingTests
{
    private readonly TestWorld _test = new();

    [Fact]
    public void What_is_destroyed_is_gone_at_once_for_everyone_who_asks()
    {
        var component = new ScriptedComponent();
        var parent = _test.Object("parent");
        var child = new SceneObject(parent, "child");
        child.Add(component);
        child.Destroy();

        Assert.False(child.IsAlive());
        Assert.False(component.IsAlive());
        Assert.False(child.Transform.IsAlive());
        Assert.False(child.IsActive);
        // Setting this on a destroyed object must pass without an exception, unlike starting a
        // routine or adding a child below.
        child.SiblingIndex = 0;
        Assert.Null(parent.FindChild("child"));
        Assert.Null(_test.World.Objects.Find<ScriptedComponent>());
        Assert.Throws<InvalidOperationException>(() => child.StartRoutine(Nothing()));
        Assert.Throws<InvalidOperationException>(() => new SceneObject(child, "grandchild"));
        // The hook is put off to the next step, even though everyone who asks is already told that
        // the component is gone.
        Assert.DoesNotContain("destroyed", component.Heard);
        _test.Step();
        Assert.Equal("destroyed", component.Heard[^1]);
    }

    [Fact]
    public void Children_who_leave_in_time_survive_their_parent()
    {
        var pool = _test.Object("pool");
        var parent = _test.Object("parent");
        var moved = new SceneObject(parent, "moved");
        var lost = new SceneObject(parent, "lost");
        var pooled = new SceneObject(parent, "pooled");

        // Effects go back to their pool when they are switched off, also when what they hang on is destroyed.
        pooled.Add<ScriptedComponent>(component => component.Disabled = () =>
        {
            // Switched off by itself before the move, or it would become active again under the
            // pool, which is active.
            pooled.SetActive(false);
            pooled.SetParent(pool, keepWorldPlace: false);
        });

        parent.Destroy();
        // Comes after Destroy but before the step that takes the children along, so it is still in
        // time. The object called lost stays and goes down with the parent.
        moved.SetParent(null);
        _test.Step();

        Assert.True(moved.IsActive);
        Assert.False(lost.IsAlive());
        Assert.True(pooled.IsAlive());
        Assert.Same(pool, pooled.Parent);
        Assert.Empty(_test.Log.Errors);
    }

    [Fact]
    public void The_destroyed_hook_also_runs_on_what_never_was_active_and_may_destroy_more()
    {
        var heir = _test.Object("heir", new ScriptedComponent());
        var never = new SceneObject(_test.World, "never active");
        // The heir is destroyed while the world is working off this destruction, and must get its
        // own hook in the same step.
        var component = never.Add<ScriptedComponent>(added => added.Destroyed = heir.Destroy);
        never.Destroy();
        _test.Step();

        // An object that never was active gets no "created" or "disabled", only this.
        Assert.Equal(["destroyed"], component.Heard);
        Assert.Equal("destroyed", heir.Require<ScriptedComponent>().Heard[^1]);
    }

    [Fact]
    public void Subscriptions_end_with_their_object()
    {
        var health = new ReactiveProperty<int>(3);
        var told = new List<int>();
        var owner = _test.Object("bar", new ScriptedComponent());
        health.Subscribe(told.Add).AddTo(owner.Require<ScriptedComponent>());
        health.Value = 2;
        owner.Destroy();
        health.Value = 1;
        // Subscribing tells the current 1 at once, and only then does AddTo find the owner gone
        // and end the subscription. So the final 1 in the list comes from here, and the 0 is never
        // heard.
        health.Subscribe(told.Add).AddTo(owner);
        health.Value = 0;

        Assert.Equal([3, 2, 1], told);
    }

    private static System.Collections.IEnumerator Nothing()
    {
        yield break;
    }
}
