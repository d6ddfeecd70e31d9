namespace Arena.Engine.Desktop.Tests.Window;

public class LoadingTurnsTests
{
    /// <param name="frames">A dot for a frame that is on time, L for a late one, and l for a late one in which nobody asks.</param>
    /// <param name="turns">How many each frame gives to three who ask.</param>
    [Theory]
    [InlineData("...", "111")]
    [InlineData("LL.L", "0010")]
    [InlineData("LLLLLL", "001001")]
    [InlineData("LLlLLL", "000001")]
    public void A_frame_gives_one_turn_and_a_late_one_none_unless_somebody_has_waited_long(string frames, string turns)
    {
        var time = new ManualTime();
        var limited = new LoadingTurns(time) { IsLimited = true };
        Assert.Equal(turns, string.Concat(frames.Select(frame =>
        {
            limited.BeginFrame();
            time.Milliseconds += frame == '.' ? 1 : 20;
            return frame == 'l' ? 0 : Enumerable.Range(0, 3).Count(_ => limited.TryTake());
        })));
    }

    private sealed class ManualTime : TimeProvider
    {
        public long Milliseconds { get; set; }
        public override long TimestampFrequency => 1000;

        public override long GetTimestamp() => Milliseconds;
    }
}
