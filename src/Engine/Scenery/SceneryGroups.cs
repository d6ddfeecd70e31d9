namespace Arena.Engine.Scenery;

/// <summary>
/// A set of the nine parts of a place that are drawn or left out as a whole:
/// its middle, the borders of the four sides, and what lies far off on the four sides.
/// </summary>
public readonly record struct SceneryGroups(int Bits)
{
    public const int Count = 9;
    public const int Middle = 0;

    public static readonly SceneryGroups All = new((1 << Count) - 1);

    public static int BorderOf(Side side) => 1 + (int)side;
    public static int FarOf(Side side) => 5 + (int)side;
    public static bool IsFar(int group) => group >= FarOf(Side.North);

    public bool Has(int group) => (Bits >> group & 1) != 0;
    public SceneryGroups With(int group) => new(Bits | 1 << group);
    public SceneryGroups Without(int group) => new(Bits & ~(1 << group));
}
