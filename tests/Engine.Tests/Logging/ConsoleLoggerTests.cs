/*
 * Checks that logging an error survives a terminal that fails or hangs. Receive puts a
 * BrokenTerminal in place of Console.Error, runs the writes and waits until enough lines have
 * arrived, since they may come later than the calls that wrote them.
 */
namespace Arena.Engine.Tests.Logging;

public sealed class ConsoleLoggerTests
{
    /// <summary>
    /// Bounds both waits, so that a failure ends the test instead of hanging it.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    [Fact]
    public void A_closed_terminal_or_a_full_disk_costs_only_the_line()
    {
        using var terminal = new BrokenTerminal(static () => throw new IOException("Input/output error"));
        terminal.Receive(static () => new ConsoleLogger().Error("a line"), lines: 1);
    }

    [Fact]
    public void Nobody_waits_for_a_terminal_that_was_stopped()
    {
        using var goOn = new ManualResetEventSlim();
        using var terminal = new BrokenTerminal(() => goOn.Wait(Patience));
        terminal.Receive(() =>
        {
            for (var line = 0; line < 5000; line++) new ConsoleLogger().Error("a line");
            // The first line to arrive blocks in onLine, so no second one can be counted before
            // goOn is set.
            Assert.InRange(terminal.Lines, 0, 1);
            goOn.Set();
        }, lines: 1000);
    }

    private sealed class BrokenTerminal(Action onLine) : StringWriter
    {
        private volatile int _lines;

        public int Lines => _lines;

        /// <param name="write">Writes to it.</param>
        /// <param name="lines">So many arrive at least.</param>
        public void Receive(Action write, int lines)
        {
            var errors = Console.Error;
            Console.SetError(this);
            try
            {
                write();
                Assert.True(SpinWait.SpinUntil(() => _lines >= lines, Patience), $"{_lines} lines arrived.");
            }
            finally
            {
                // Console.Error belongs to the whole process and must be restored even when the
                // wait fails.
                Console.SetError(errors);
            }
        }

        public override void WriteLine(string? value)
        {
            // Counted before onLine, so a line that throws or blocks counts too.
            _lines++;
            onLine();
        }
    }
}
