using Arena.Engine.Reactive;

namespace Arena.Common.Metagame.Entities;

internal static class LevelExtensions
{
    /// <summary>Of two levels for one hero or skill, the larger wins.</summary>
    public static void RaiseTo(this IReactiveProperty<int> level, int other)
    {
        if (other > level.Value) level.Value = other;
    }
}
