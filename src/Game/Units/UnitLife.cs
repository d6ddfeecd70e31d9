using System.Diagnostics.CodeAnalysis;

namespace Arena.Game.Units;

public static class UnitLife
{
    /// <summary>The one test for "missing or destroyed". A dead unit is alive in this sense until its body is cleared away.</summary>
    public static bool IsAlive([NotNullWhen(true)] this IUnit? unit) => Life.IsAlive((object?)unit);
}
