namespace Arena.Common.Metagame.Tests;

internal static class Expect
{
    /// <summary>A command that the rules refuse, with the reason it gives.</summary>
    public static void AssertFails(string message, Action command) =>
        Assert.Equal(message, Assert.Throws<InvalidOperationException>(command).Message);
}
