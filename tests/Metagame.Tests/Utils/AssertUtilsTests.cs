/*
 * Checks the argument guards: which values pass, which exception type a refusal throws and how its
 * message begins.
 */
namespace Arena.Common.Metagame.Tests.Utils;

public class AssertUtilsTests
{
    [Fact]
    public void A_missing_argument_is_named()
    {
        string? hero = null;
        // The name in the message is the expression at the call, so renaming this local would
        // break the expected text.
        AssertFails<ArgumentNullException>("Argument 'hero' can't be null.", () => AssertUtils.NotNull(hero));
        AssertFails<ArgumentNullException>("Argument 'hero' can't be null.", () => AssertUtils.NotEmpty(hero));
        // Here the value is fine but the name is null, and the guard reports its own argumentName
        // parameter.
        AssertFails<ArgumentNullException>("Argument 'argumentName' can't be null.", () => AssertUtils.NotNull("", null));
        hero = "";
        AssertFails<ArgumentException>("Argument 'hero' can't be empty.", () => AssertUtils.NotEmpty(hero));
    }

    [Fact]
    public void Comparisons_say_what_was_expected()
    {
        // These three must pass silently. 2 against 2 and 3 in [1, 3] sit right on the inclusive
        // bounds.
        AssertUtils.Less(1, "a", 2, "b");
        AssertUtils.LessOrEqual(2, "a", 2, "b");
        AssertUtils.InRange(3, "x", 1, 3);
        AssertFails<InvalidOperationException>(
            "The a value must be less than the b value", () => AssertUtils.Less(2, "a", 2, "b"));
        AssertFails<InvalidOperationException>(
            "The a value must be greater than or equal to the b value", () => AssertUtils.GreaterOrEqual(1, "a", 2, "b"));
        AssertFails<ArgumentOutOfRangeException>(
            "The argument value must be in range [1, 3].", () => AssertUtils.InRange(4, "x", 1, 3));
        // The bound 3 passes InRange but is refused here, and the round brackets in the message
        // show it.
        AssertFails<ArgumentOutOfRangeException>(
            "The argument value must be in range (1, 3).", () => AssertUtils.InRangeExclusive(3, "x", 1, 3));
    }

    /// <summary>
    /// Compares only the start, because .NET may append the parameter name and actual value to
    /// argument exceptions. Assert.Throws wants the exact type, so a derived exception fails.
    /// </summary>
    private static void AssertFails<T>(string message, Action check) where T : Exception =>
        Assert.StartsWith(message, Assert.Throws<T>(check).Message);
}
