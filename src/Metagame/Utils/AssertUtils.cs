/*
 * Guards that return quietly when a rule holds and throw when it is broken. The emptiness, range
 * and comparison checks run NotNull first, so a null ends in ArgumentNullException before its
 * length or order is asked for. The three comparisons share Compare and throw
 * InvalidOperationException, while a value outside a range gives ArgumentOutOfRangeException.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Arena.Common.Metagame.Utils;

/// <summary>Argument checks. The name is taken from the caller's expression unless it is given.</summary>
public static class AssertUtils
{
    /// <summary>Gives the argument back, so that a field can be checked and set in one line.</summary>
    public static T NotNull<T>(
        [NotNull] T? argument,
        [CallerArgumentExpression(nameof(argument))] string? argumentName = null)
    {
        // The name is checked before the argument, so an explicit null name throws even when the
        // argument itself is fine.
        if (argumentName is null)
            throw new ArgumentNullException(nameof(argumentName), "Argument 'argumentName' can't be null.");
        if (argument is null)
            throw new ArgumentNullException(argumentName, $"Argument '{argumentName}' can't be null.");
        return argument;
    }

    public static void NotEmpty(
        [NotNull] string? argument,
        [CallerArgumentExpression(nameof(argument))] string? argumentName = null)
    {
        // The name is handed on because NotNull would otherwise capture the word "argument" from
        // this call.
        NotNull(argument, argumentName);
        if (argument.Length == 0)
            throw new ArgumentException($"Argument '{argumentName}' can't be empty.", argumentName);
    }

    public static void IsValidArg(bool condition, string argumentName) =>
        IsValidArg(condition, argumentName, "Invalid value of argument");

    public static void IsValidArg(bool condition, string argumentName, string errorMessage)
    {
        if (!condition) throw new ArgumentException(errorMessage, argumentName);
    }

    public static void Less<T>(T value1, string name1, T value2, string name2) where T : IComparable<T> =>
        Compare(value1, name1, value2, name2, order => order < 0, "less than");

    public static void LessOrEqual<T>(T value1, string name1, T value2, string name2) where T : IComparable<T> =>
        Compare(value1, name1, value2, name2, order => order <= 0, "less than or equal to");

    public static void GreaterOrEqual<T>(T value1, string name1, T value2, string name2) where T : IComparable<T> =>
        Compare(value1, name1, value2, name2, order => order >= 0, "greater than or equal to");

    /// <summary>
    /// Both ends belong to the range: 1 to 3 accepts 1 and 3, and equal bounds leave one value.
    /// Reversed bounds throw from LessOrEqual before the value is compared.
    /// </summary>
    public static void InRange<T>(T value, string name, T min, T max) where T : IComparable<T>
    {
        NotNull(value, name);
        LessOrEqual(min, nameof(min), max, nameof(max));
        if (value.CompareTo(min) < 0 || value.CompareTo(max) > 0)
            throw new ArgumentOutOfRangeException(name, $"The argument value must be in range [{min}, {max}].");
    }

    /// <summary>
    /// Neither end belongs to the range, so equal bounds are refused as well. The integers 1 and 2
    /// pass as bounds, yet no integer fits between them.
    /// </summary>
    public static void InRangeExclusive<T>(T value, string name, T min, T max) where T : IComparable<T>
    {
        NotNull(value, name);
        Less(min, nameof(min), max, nameof(max));
        if (value.CompareTo(min) <= 0 || value.CompareTo(max) >= 0)
            throw new ArgumentOutOfRangeException(name, $"The argument value must be in range ({min}, {max}).");
    }

    private static void Compare<T>(
        T value1, string name1, T value2, string name2, Func<int, bool> holds, string relation) where T : IComparable<T>
    {
        // Only the sign of CompareTo counts, which is why the callers test against 0 and not
        // against 1 or -1.
        NotNull(value1, name1);
        NotNull(value2, name2);
        if (!holds(value1.CompareTo(value2)))
            throw new InvalidOperationException($"The {name1} value must be {relation} the {name2} value");
    }
}
