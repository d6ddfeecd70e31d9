/*
 * Tests the loading of scenes with a callback on arrival, and a component that switches objects on
 * and off at a button signal. For the loader, built counts how often the scene's template was
 * built and told how often a callback ran, so each pair shows whether a load did real work.
 */
using Arena.Engine.Signals;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Routines;
using Arena.Game.Foundation.Scenes;
using Arena.Game.Foundation.Signals;

namespace Arena.Game.Tests.Foundation;

public class SceneTests
{
    private readonly World _world = new();

    [Fact]
    public void A_scenes_arrival_is_told_once_it_is_there()
    {
        var built = 0;
        _world.Scenes.Add(new("level", new Template("ground", _ => built++)));
        var loader = new SceneLoader(_world, new CoroutineRunnerRoot(_world));
        var told = 0;

        loader.Load("level", () => told++);
        // Load merely begins the work: nothing is built and nobody is told before a frame has
        // passed.
        Assert.Equal((0, 0), (built, told));
        _world.Loop.StepFrames(3);
        Assert.Equal((1, 1), (built, told));

        loader.Load("level", () => told++);
        // The scene is already the current one, so the callback runs within the call and nothing
        // is built again.
        Assert.Equal((1, 2), (built, told));

        // The flag forces a new build of the current scene, and the callback waits for frames once
        // more.
        loader.Load("level", () => told++, reloadCurrentScene: true);
        _world.Loop.StepFrames(3);
        Assert.Equal((2, 3), (built, told));
        Assert.Throws<KeyNotFoundException>(() => loader.Load("nowhere"));
    }

    [Fact]
    public void Each_press_switches_the_other_way()
    {
        var bus = new SignalBus(_world.Logger);
        bus.Declare<ButtonInputSignal>();
        var panel = new SceneObject(_world, "panel");
        panel.SetActive(true);
        var switcher = new SceneObject(_world, "switcher");
        switcher.Add<SceneObjectDisabler>(disabler => (disabler.HandleAction, disabler.Objects) = ("Hide", [panel]))
            .Construct(new GameSignalBus(bus));
        switcher.SetActive(true);

        var seen = new List<bool>();
        // The first PRESS hides the panel, HOLD changes nothing, and the second PRESS shows it
        // again.
        foreach (var state in (ButtonState[])[ButtonState.PRESS, ButtonState.HOLD, ButtonState.PRESS])
        {
            bus.Fire(new ButtonInputSignal("Hide", state));
            // The same state for another action must be ignored; otherwise it would undo the
            // switch just made.
            bus.Fire(new ButtonInputSignal("Attack", state));
            seen.Add(panel.IsActive);
        }

        Assert.Equal([false, false, true], seen);
    }
}
