using Arena.Game.Foundation.Storage;

namespace Arena.Game.Units;

/// <summary>How a unit looks.</summary>
public sealed class Skin : DBObject
{
    /// <summary>Carries the unit's animator on its root.</summary>
    public required Template Template { get; set; }

    /// <summary>Which variant of the template; -1 leaves it as it is.</summary>
    public int SkinIndex { get; set; } = -1;
}
