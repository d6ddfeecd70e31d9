/*
 * Pins what happens when a hook changes the very object it runs on, while the engine is still in
 * the middle of switching or updating it. Scripted components carry the hook as a delegate and
 * record each hook they receive in Heard. The tests compare that record, the resulting state and
 * the error log after stepping the world.
 */
namespace Arena.Engine.Tests.Scenes;

/// <summary>Hooks that switch, move and destroy their own object, as guards and pooled things do.</summary>
public class ActivationTests
{
    private readonly TestWorld _test = new();

    /// <summary>
    /// What the guard hears until it is off, by the hook that switches it. After "created" there is
    /// no "disabled", because it was never enabled: the two hooks must come in pairs.
    /// </summary>
    public static TheoryData<string, string[]> SwitchingOffInAHook => new()
    {
        { "created", ["created"] },
        { "enabled", ["created", "enabled", "disabled"] },
        { "start", ["created", "enabled", "start", "disabled"] },
        { "update", ["created", "enabled", "start", "fixed", "update", "disabled"] },
    };

    [Theory]
    [MemberData(nameof(SwitchingOffInAHook))]
    public void A_hook_may_switch_its_own_object_off(string hook, string[] heard)
    {
        var guard = new ScriptedComponent();
        void SwitchOff() => guard.Object.SetActive(false);
        if (hook == "created") guard.Created = SwitchOff;
        if (hook == "enabled") guard.Enabled = SwitchOff;
        if (hook == "start") guard.Started = SwitchOff;
        if (hook == "update") guard.Updated = SwitchOff;
        // Added after the guard, so the guard's hook runs while this one may not have been reached
        // yet. Whether it was enabled depends on the case, but if it was, it must be disabled too.
        var behind = new ScriptedComponent();
        var owner = _test.Object("guarded", guard, behind);
        _test.Step();

        Assert.Equal(heard, guard.Heard);
        Assert.False(owner.IsActive);
        Assert.Equal(behind.Heard.Contains("enabled"), behind.Heard.Contains("disabled"));

        // Without the switches the object must come back for good and go through a whole frame up
        // to "rig", with "created" and "start" still heard only once in its life.
        guard.Created = guard.Enabled = guard.Started = guard.Updated = null;
        owner.SetActive(true);
        _test.Step();
        Assert.Equal("rig", guard.Heard[^1]);
        Assert.Single(guard.Heard, "created");
        Assert.Single(guard.Heard, "start");
        Assert.Empty(_test.Log.Errors);
    }

    [Fact]
    public void An_object_switched_on_again_while_it_is_switched_off_stays_on()
    {
        var phoenix = new ScriptedComponent();
        var owner = _test.Object("phoenix", phoenix);
        phoenix.Disabled = () =>
        {
            // Cleared first, so that the hook acts once and a later switching off would not revive
            // the object again.
            phoenix.Disabled = null;
            owner.SetActive(true);
            // Started while the outer SetActive(false) is still under way. That call must not end
            // the new routine when it resumes, so all three frames are counted.
            phoenix.StartRoutine(CountFrames());
        };

        owner.SetActive(false);
        _test.Step(3);

        Assert.True(owner.IsActive);
        Assert.Equal(3, _frames);
    }

    [Fact]
    public void An_object_may_change_parent_in_its_own_hook()
    {
        var target = _test.Object("target");
        var parent = new SceneObject(_test.World, "parent");
        var mover = new SceneObject(parent, "mover");
        // Moves the object out of the parent's children while the parent is switching them on. The
        // sibling behind it must not upset this, and the mover has to follow its new parent, which
        // stays active.
        mover.Add<ScriptedComponent>(component => component.Enabled = () => mover.SetParent(target));
        var sibling = new SceneObject(parent, "sibling");

        parent.SetActive(true);
        parent.SetActive(false);

        Assert.Same(target, mover.Parent);
        Assert.True(mover.IsActive);
        Assert.False(sibling.IsActive);
        Assert.Empty(_test.Log.Errors);
    }

    [Fact]
    public void An_object_may_destroy_itself_in_its_own_hook()
    {
        var shortLived = new ScriptedComponent();
        shortLived.Enabled = () => shortLived.Object.Destroy();
        var owner = _test.Object("short-lived", shortLived);
        // The object counts as gone as soon as the hook has run, though "destroyed" is heard only
        // in the next step.
        Assert.False(owner.IsAlive());
        Assert.False(owner.IsActive);

        _test.Step();
        Assert.Equal(["created", "enabled", "disabled", "destroyed"], shortLived.Heard);
    }

    [Fact]
    public void An_error_in_a_hook_is_logged_with_its_owner_and_ends_only_that_hook()
    {
        var broken = new ScriptedComponent { Enabled = Fail, Updated = Fail };
        var sound = new ScriptedComponent();
        _test.Object("hero", broken, sound);
        _test.Step();

        // Reaching "rig" shows that the failed enabling neither kept the component from its later
        // hooks nor stopped its neighbour.
        Assert.Equal("rig", broken.Heard[^1]);
        Assert.Equal("rig", sound.Heard[^1]);
        Assert.Collection(_test.Log.Errors,
            line => Assert.StartsWith("hero.ScriptedComponent.OnEnabled: broken", line),
            line => Assert.StartsWith("hero.ScriptedComponent.Update: broken", line));
    }

    /// <summary>
    /// Counts the frames in which CountFrames was resumed. The first part, up to its yield, runs in
    /// the start call and doesn't count.
    /// </summary>
    private int _frames;

    private System.Collections.IEnumerator CountFrames()
    {
        while (true)
        {
            yield return null;
            _frames++;
        }
    }

    private static void Fail() => throw new InvalidOperationException("broken");
}
