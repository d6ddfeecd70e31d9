namespace Arena.Engine.Scenery;

/// <summary>The four sides of a place, cut by its entrances. Picture and colliders both follow from here.</summary>
public static class Border
{
    /// <summary>So high that nobody who is thrown about comes to lie on top.</summary>
    public const float Height = 12;
    public const float Thickness = 1;

    /// <summary>The closed stretches of a side: the middle of each, and its width.</summary>
    public static IEnumerable<(float Along, float Width)> Stretches(Side side, IEnumerable<Entrance> entrances)
    {
        var from = -ArenaScenery.HalfWidth;
        foreach (var entrance in entrances.Where(entrance => entrance.Side == side).OrderBy(entrance => entrance.Along))
        {
            var to = entrance.Along - entrance.Width / 2;
            if (to > from) yield return ((from + to) / 2, to - from);
            from = to + entrance.Width;
        }

        if (from < ArenaScenery.HalfWidth) yield return ((from + ArenaScenery.HalfWidth) / 2, ArenaScenery.HalfWidth - from);
    }

    /// <summary>A box that closes a stretch of a side, or a gap in it.</summary>
    public static Solid Box(Side side, float along, float width) =>
        new(side.Point(along, Thickness / 2), new(width, Height, Thickness), side.Bearing());
}
