/*
 * Turns two points into a path over the ground. FindPath moves both ends onto open cells, searches
 * from rectangle to rectangle, pulls the way tight through the portals and then drops corners that
 * a straight walk can skip. The search's Way and the lists of portals and bends are reused by each
 * call, so calls must not overlap, and LastRectangle has to come after Find.
 */
using System.Runtime.InteropServices;

namespace Arena.Engine.Navigation;

/// <summary>Answers for one arena where one can stand and how one gets there.</summary>
internal sealed class NavigationMesh
{
    /// <summary>Start and goal of a path may lie this far beside the ground: units get pushed, goals lie in props.</summary>
    private const float PathTolerance = 2;

    /// <summary>How many corners one look ahead may skip.</summary>
    private const int LongestLook = 8;

    private readonly Ground _ground;
    private readonly NavigationCells _rectangles;
    private readonly PathSearch _search;
    private readonly List<Portal> _portals = [];
    private readonly List<(Vector2 Place, int Portal)> _bends = [];

    public NavigationMesh(Ground ground)
    {
        _ground = ground;
        _rectangles = new(ground);
        _search = new(ground, _rectangles);
    }

    public Ground Ground => _ground;
    public NavigationCells Rectangles => _rectangles;

    public bool Nearest(Vector3 point, float distance, NavigationArea areas, out Vector3 nearest) =>
        NearestCell(point, distance, areas, out nearest) != Ground.Nowhere;

    public void FindPath(Vector3 from, Vector3 to, NavigationArea areas, NavigationPath path)
    {
        path.Clear();
        var start = NearestCell(from, PathTolerance, areas, out from);
        var goal = NearestCell(to, PathTolerance, areas, out to);
        // The path stays cleared when either end has no open ground within the tolerance.
        if (start == Ground.Nowhere || goal == Ground.Nowhere) return;

        var isComplete = _search.Find(_rectangles.Of(start), Plan(from), _rectangles.Of(goal), to, areas);
        path.Status = isComplete ? PathStatus.Complete : PathStatus.Partial;
        // A partial path ends in the last rectangle of the way, at its place nearest to the goal.
        var end = isComplete ? Plan(to) : _rectangles.Nearest(LastRectangle(start), Plan(to)).Place;
        CollectCorners(from, start, end, path.Points);
        DropNeedlessCorners(path.Points, areas);
    }

    private int NearestCell(Vector3 point, float distance, NavigationArea areas, out Vector3 nearest)
    {
        var found = _ground.CellAt(point);
        if (found != Ground.Nowhere && _ground.IsOpen(_ground.Zones[found], areas))
        {
            nearest = point with { Y = _ground.Heights[found] };
            return found;
        }

        (found, nearest) = (Ground.Nowhere, point);
        var shortest = distance * distance;
        for (var i = 0; i < _rectangles.All.Length; i++)
        {
            ref readonly var area = ref _rectangles.All[i];
            // The gap in height alone is a lower bound of the distance. A point at 3 above heights
            // from 0 to 1 has a rise of 2, so with a distance of 2 the rectangle is skipped (4 >=
            // 4) before its cell is looked up.
            var rise = MathF.Max(0, MathF.Max(area.Lowest - point.Y, point.Y - area.Highest));
            if (rise * rise >= shortest || !_ground.IsOpen(area.Zone, areas)) continue;
            var (cell, place) = _rectangles.Nearest(i, Plan(point));
            var candidate = new Vector3(place.X, _ground.Heights[cell], place.Y);
            var length = Vector3.DistanceSquared(point, candidate);
            if (length >= shortest) continue;
            (found, nearest, shortest) = (cell, candidate, length);
        }

        return found;
    }

    /// <summary>
    /// An empty Way means that the path stays within the start's rectangle.
    /// </summary>
    private int LastRectangle(int start) => _search.Way.Count > 0 ? _rectangles.Portals[_search.Way[^1]].To : _rectangles.Of(start);

    private void CollectCorners(Vector3 from, int start, Vector2 end, List<Vector3> corners)
    {
        var last = LastRectangle(start);
        _portals.Clear();
        foreach (var portal in _search.Way) _portals.Add(_rectangles.Portals[portal]);
        // The funnel needs the goal as its last portal; it names the last rectangle so that the
        // height lookup below works for it too.
        _portals.Add(new(last, end, end));
        Funnel.Pull(Plan(from), CollectionsMarshal.AsSpan(_portals), _bends);

        corners.Add(from);
        foreach (var (place, portal) in _bends)
        {
            // Bends are flat, so the height comes from the rectangle that the portal leads into.
            var corner = new Vector3(place.X, _ground.Heights[_rectangles.Nearest(_portals[portal].To, place).Cell], place.Y);
            if (corner != corners[^1]) corners.Add(corner);
        }
    }

    /// <summary>The rectangles are not always the ones that the shortest way goes through.</summary>
    private void DropNeedlessCorners(List<Vector3> corners, NavigationArea areas)
    {
        // Kept corners move forward within the list; kept never passes next, so no unread corner
        // is overwritten. If corner 0 of five sees 3 but not 4, then 3 moves to 1, 4 moves to 2,
        // and the last two are removed.
        var kept = 1;
        for (var at = 0; at < corners.Count - 1;)
        {
            var next = Math.Min(corners.Count - 1, at + LongestLook);
            while (next > at + 1 && !_ground.IsStraightWay(corners[at], corners[next], areas)) next--;
            corners[kept++] = corners[next];
            at = next;
        }

        if (kept < corners.Count) corners.RemoveRange(kept, corners.Count - kept);
    }

    private static Vector2 Plan(Vector3 point) => new(point.X, point.Z);
}
