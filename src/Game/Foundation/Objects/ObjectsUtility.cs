using System.Diagnostics.CodeAnalysis;

namespace Arena.Game.Foundation.Objects;

public static class ObjectsUtility
{
    /// <summary>Only tests the reference: unlike with IsAlive, a destroyed object still exists.</summary>
    public static bool Exist([NotNullWhen(true)] object? obj) => obj is not null;
}
