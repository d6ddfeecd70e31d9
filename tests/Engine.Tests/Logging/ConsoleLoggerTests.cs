namespace Arena.Engine.Tests.Logging;

public sealed class ConsoleLoggerTests
{
    [Fact]
    public void A_closed_terminal_or_a_full_disk_costs_only_the_line()
    {
        var errors = Console.Error;
        using var closed = new ClosedTerminal();
        Console.SetError(closed);
        try
        {
            new ConsoleLogger().Error("a line");
        }
        finally
        {
            Console.SetError(errors);
        }

        Assert.Equal(1, closed.Attempts);
    }

    private sealed class ClosedTerminal : StringWriter
    {
        public int Attempts { get; private set; }

        public override void WriteLine(string? value)
        {
            Attempts++;
            throw new IOException("Input/output error");
        }
    }
}
