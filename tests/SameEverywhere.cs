using System.Globalization;
using System.Runtime.CompilerServices;

namespace Arena.Tests;

/// <summary>Tests read English texts and numbers with a point, whatever language the developer's system speaks.</summary>
internal static class SameEverywhere
{
    [ModuleInitializer]
    internal static void Use() =>
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
}
