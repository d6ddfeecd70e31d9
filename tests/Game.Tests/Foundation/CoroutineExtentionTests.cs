/*
 * Exercises the timed routines that World and its scene objects offer: lerps, delayed calls,
 * sequences, flicker and scene loading. Each test builds its own World and counts in frames of
 * 1/60 second, so 0.1 seconds are 6 frames. A lerp takes its first step when it is started, which
 * is why share 0 is there before a frame has passed. The callbacks collect shares or names, and
 * the tests compare what was collected after a known number of frames.
 */
using Arena.Engine.Drawing;
using Arena.Game.Foundation.Routines;

namespace Arena.Game.Tests.Foundation;

public class CoroutineExtentionTests
{
    [Theory]
    [InlineData(0.1f, 6)]
    [InlineData(0.3f, 18)]
    [InlineData(3, 180)]
    public void A_lerp_gives_both_ends_once_and_ends_a_frame_later(float seconds, int frames)
    {
        var world = new World();
        var shares = new List<float>();
        // Holds the number of shares seen when the end callback ran. Zero means it has not run
        // yet, and frames + 1 means that the closing frame added no further share.
        var endedAfter = 0;
        world.Routines.Start(world.StartLerp(seconds, shares.Add, () => endedAfter = shares.Count));

        world.Loop.StepFrames(frames);
        Assert.Equal(0, endedAfter);
        Assert.Equal(Enumerable.Range(0, frames + 1).Select(i => i / (float)frames), shares,
            (expected, actual) => MathF.Abs(expected - actual) < 1e-4f);
        // The comparison above allows a small error, but the last share must be exactly 1, so that
        // whatever is lerped lands on its end value.
        Assert.Equal(1, shares[^1]);

        world.Loop.StepFrames(1);
        Assert.Equal(frames + 1, endedAfter);
    }

    [Fact]
    public void A_lerp_without_time_is_over_at_once()
    {
        var world = new World();
        var shares = new List<float>();
        world.Routines.Start(world.StartLerp(0, shares.Add));
        Assert.Equal([1], shares);
    }

    [Fact]
    public void An_end_of_frame_lerp_shows_each_share_twice_in_its_frame()
    {
        var world = new World();
        var shares = new List<float>();
        var endedAfter = 0;
        world.Loop.StepFrames(1);
        // One frame of length gives the two shares 0 and 1. Both are reported twice, so the end
        // callback counts four entries after two frames.
        world.Routines.Start(world.EndOfFrameLerp(1 / 60f, shares.Add, () => endedAfter = shares.Count));
        world.Loop.StepFrames(2);
        Assert.Equal([0, 0, 1, 1], shares);
        Assert.Equal(4, endedAfter);
    }

    [Fact]
    public void A_delayed_call_can_be_cancelled()
    {
        var world = new World();
        var calls = 0;
        var first = world.WaitAndStartInContainer(0.1f, () => calls++);
        world.WaitAndStartInContainer(0.1f, () => calls++);
        // Stops one of two equal calls. The other falls due after 6 of the 10 frames, so a count
        // of 1 shows that the two handles are independent.
        first.Stop();
        world.Loop.StepFrames(10);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_sequence_runs_in_the_order_in_which_it_is_written()
    {
        var world = new World();
        var heard = new List<string>();
        var owner = new SceneObject(world, "owner").Add<DontDestroyComponent>();
        // A routine cannot be started on an object that is switched off, so the owner has to be
        // active before Start.
        owner.Object.SetActive(true);
        owner.SequenceCoroutine()
            .ThenWait(0.05f, () => heard.Add("waited"))
            .ThenLerp(0.05f, null, () => heard.Add("lerped"))
            .Then(CoroutineExtention.WaitForTimerFrameAndStart(2, () => heard.Add("counted")))
            .Start();
        // The two times of 0.05 seconds are 3 frames each and the counter adds 2, so 20 frames
        // leave ample room for the whole chain.
        world.Loop.StepFrames(20);
        Assert.Equal(["waited", "lerped", "counted"], heard);
    }

    [Fact]
    public void A_paused_lerp_goes_on_from_where_it_stood()
    {
        var world = new World();
        var shares = new List<float>();
        world.Routines.Start(world.StartLerp(2 / 60f, shares.Add));
        world.Routines.AreLerpsPaused = true;
        // Ten frames are far more than the lerp's two. Had they counted, the next share after the
        // pause would be 1 and not 0.5.
        world.Loop.StepFrames(10);
        Assert.Equal([0], shares);

        world.Routines.AreLerpsPaused = false;
        world.Loop.StepFrames(2);
        Assert.Equal([0, 0.5f, 1], shares);
    }

    /// <summary>However long the game runs already. More flashes in a second than three can bring on a seizure.</summary>
    [Fact]
    public void A_figure_blinks_evenly_and_at_most_three_times_a_second()
    {
        var world = new World();
        // Lets the clock run up first, so that a blink derived from the total time would show any
        // unevenness here.
        world.Loop.StepFrames(10_000);
        var figure = new FigureRenderer(new("nobody", Costume: null));
        var changes = new List<int> { 0 };
        var isOver = false;
        world.Routines.Start(world.FlickerCoroutine([figure], 0, 2, () => isOver = true));
        for (var (frame, wasVisible) = (0, true); !isOver; frame++)
        {
            // Looks at the figure before stepping and notes the frame of each switch. The list
            // starts with frame 0, so the gaps include the one up to the first switch.
            if (figure.IsVisible != wasVisible) changes.Add(frame);
            wasVisible = figure.IsVisible;
            world.Loop.StepFrames(1);
        }

        Assert.InRange(changes.Count, 10, 12);
        // Two switches make one blink: with gaps of at least 10 frames a blink takes 20 or more,
        // and 60 / 20 gives the limit of three a second.
        Assert.All(changes.Zip(changes.Skip(1), (from, to) => to - from), frames => Assert.InRange(frames, 10, 13));
        Assert.True(figure.IsVisible);
    }

    [Fact]
    public void An_additive_scene_joins_the_active_one_and_goes_with_it()
    {
        var world = new World();
        foreach (var name in new[] { "arena", "props" }) world.Scenes.Add(new(name, new Template(name, _ => { })));
        world.Routines.Start(world.LoadScene("arena"));
        world.Routines.Start(world.LoadScene("props", loadMode: LoadMode.Additive));
        world.Loop.StepFrames(1);
        Assert.Equal("arena", world.Scenes.ActiveScene);
        Assert.True(world.Objects.FindNamed("arena").IsAlive() && world.Objects.FindNamed("props").IsAlive());

        // A plain load replaces the whole set of scenes, so the added "props" must vanish even
        // though it is not named here.
        world.Scenes.Load("arena");
        world.Loop.StepFrames(1);
        Assert.Null(world.Objects.FindNamed("props"));
    }
}
