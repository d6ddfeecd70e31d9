/*
 * Checks that RepeatFilter passes an error on once while it keeps coming, and again after a
 * silence, using a clock moved by hand.
 */
namespace Arena.Engine.Tests.Logging;

public class RepeatFilterTests
{
    [Fact]
    public void An_error_is_told_once_while_it_keeps_coming_and_again_when_it_comes_back()
    {
        var (log, clock) = (new MemoryLogger(), new FrameClock());
        var filter = new RepeatFilter(log, clock);
        for (; clock.Seconds < 10; clock.Seconds++)
        {
            filter.Error("no picture");
            filter.Error("no sound");
            filter.Info("frame");
        }

        Assert.Equal(["no picture", "no sound"], log.Errors);
        Assert.Equal(10, log.Lines.Count(line => line.Message == "frame"));

        filter.Error("no picture, and another reason");
        // "no sound" last came at second 9; at second 15 it has been silent long enough to be told
        // again.
        clock.Seconds += 5;
        filter.Error("no sound");
        Assert.Equal(["no picture", "no sound", "no picture, and another reason", "no sound"], log.Errors);
    }

    private sealed class FrameClock : TimeProvider
    {
        public int Seconds { get; set; }

        /// <summary>
        /// One tick is one second, so Seconds serves directly as the timestamp.
        /// </summary>
        public override long TimestampFrequency => 1;
        public override long GetTimestamp() => Seconds;
    }
}
