using System.Reflection;
using Arena.Game.Foundation;
using Arena.Game.Skills.Loot;
using Arena.Game.UI;
using Arena.Game.Units.Webs;

namespace Arena.Game.App;

/// <summary>Everything authored that the game is put together from.</summary>
public sealed record GameContent
{
    /// <summary>With all settings.</summary>
    public required FoundationContent Foundation { get; init; }

    /// <summary>With a camera manager on its root.</summary>
    public required Template Cameras { get; init; }

    public required UIContent Interface { get; init; }

    /// <summary>With a unit stand on its root.</summary>
    public required Template Stand { get; init; }

    /// <summary>With the hint service on its root.</summary>
    public required Template Hints { get; init; }

    public required ServicesContent Services { get; init; }

    /// <summary>The one preset that all skins share.</summary>
    public required UnitAnimatorPreset AnimatorPreset { get; init; }

    public required MathWebSettings Webs { get; init; }
    public required SpawnLootSettings Loot { get; init; }

    /// <summary>The source of version and build number.</summary>
    public required Assembly Program { get; init; }
}
