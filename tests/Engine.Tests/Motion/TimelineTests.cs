/*
 * Checks how TimelinePlayer enters, updates and leaves the clips of a Timeline. Recording clips
 * write each call to _heard, so that the order of calls can be compared as a list. The constructor
 * attaches the player to an object, which it needs before Play and for the world's loop to drive
 * it.
 */
using Arena.Engine.Motion;

namespace Arena.Engine.Tests.Motion;

public class TimelineTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _heard = [];
    private readonly TimelinePlayer _player = new();

    public TimelineTests() => _test.Object("stage", _player);

    [Fact]
    public void Clips_run_at_their_times_and_a_long_frame_skips_none()
    {
        var timeline = new Timeline().Add(0, 1, new Clip("a", _heard)).Add(0.5f, 0.1f, new Clip("b", _heard))
            .Add(1, 0, new Clip("c", _heard));
        _player.Play(timeline);
        Assert.Equal(["a in", "a 0.00"], _heard);
        _test.World.Loop.Step(0.25f);
        _test.World.Loop.Step(2);
        // The frame of 2 s passes the rest: b and c still get Enter, an Update with 1 and Leave,
        // in order of time. The share of c is 1 although its length is zero.
        Assert.Equal(["a in", "a 0.00", "a 0.25", "a 1.00", "a out", "b in", "b 1.00", "b out", "c in", "c 1.00", "c out"], _heard);
        Assert.False(_player.IsPlaying);

        _heard.Clear();
        _player.Play(timeline);
        Assert.Equal(["a in", "a 0.00"], _heard);
    }

    [Fact]
    public void Whatever_stops_it_every_clip_that_began_can_put_things_back()
    {
        // Stop is called from within b's Enter. By then b counts as begun, so it is left too,
        // while it gets no Update and c is not entered.
        _player.Play(new Timeline().Add(0, 1, new Clip("a", _heard)).Add(0, 1, new Clip("b", _heard, _player.Stop))
            .Add(0, 1, new Clip("c", _heard)));
        Assert.Equal(["a in", "a 0.00", "b in", "a out", "b out"], _heard);

        _heard.Clear();
        _player.Play(new Timeline().Add(0, 1, new Clip("a", _heard)));
        _player.Object.SetActive(false);
        Assert.Equal("a out", _heard[^1]);
    }

    private sealed class Clip(string name, List<string> heard, Action? entered = null) : ITimelineClip
    {
        public void Enter()
        {
            heard.Add($"{name} in");
            entered?.Invoke();
        }

        /// <summary>
        /// The invariant culture keeps the decimal point that the expected strings contain.
        /// </summary>
        public void Update(float share) => heard.Add(FormattableString.Invariant($"{name} {share:0.00}"));
        public void Leave() => heard.Add($"{name} out");
    }
}
