namespace Arena.Engine.Navigation;

/// <summary>
/// Finds the rectangles that lead to a goal, going from portal to portal, the most promising first.
/// Everything is kept between searches; a mark tells what belongs to the running one.
/// </summary>
internal sealed class PathSearch
{
    private const int Start = -1;

    private readonly Ground _ground;
    private readonly NavigationCells _rectangles;
    private readonly PriorityQueue<int, float> _open = new();
    private readonly Visit[] _visits;
    private readonly List<int> _way = [];
    private int _search;
    private NavigationArea _areas;
    private Vector2 _goal;

    public PathSearch(Ground ground, NavigationCells rectangles)
    {
        _ground = ground;
        _rectangles = rectangles;
        _visits = new Visit[rectangles.Portals.Length];
    }

    /// <summary>The portals to go through, in order. Without a way to the goal they lead to the place nearest to it.</summary>
    public List<int> Way => _way;

    /// <summary>Returns whether there is a way all along.</summary>
    public bool Find(int from, Vector2 start, int to, Vector3 goal, NavigationArea areas)
    {
        _search++;
        _areas = areas;
        _goal = new(goal.X, goal.Z);
        _way.Clear();
        _open.Clear();
        if (from == to) return true;

        var (nearest, nearestDistance) = (Start, DistanceToGoal(from, goal.Y));
        Leave(from, Start, start, 0);
        while (_open.TryDequeue(out var portal, out _))
        {
            ref var visit = ref _visits[portal];
            if (visit.IsDone) continue;
            visit.IsDone = true;
            var rectangle = _rectangles.Portals[portal].To;
            if (rectangle == to)
            {
                Trace(portal);
                return true;
            }

            var distance = DistanceToGoal(rectangle, goal.Y);
            if (distance < nearestDistance) (nearest, nearestDistance) = (portal, distance);
            Leave(rectangle, portal, visit.Place, visit.Cost);
        }

        Trace(nearest);
        return false;
    }

    private void Leave(int rectangle, int cameBy, Vector2 place, float cost)
    {
        ref readonly var from = ref _rectangles.All[rectangle];
        for (var portal = from.FirstPortal; portal < from.EndPortal; portal++)
        {
            ref readonly var exit = ref _rectangles.Portals[portal];
            if (!_ground.IsOpen(_rectangles.All[exit.To].Zone, _areas)) continue;
            ref var visit = ref _visits[portal];
            var isKnown = visit.Search == _search;
            if (isKnown && visit.IsDone) continue;

            var through = Cross(exit.Left, exit.Right, place, _goal);
            var total = cost + Vector2.Distance(place, through);
            if (isKnown && total >= visit.Cost) continue;
            visit = new() { Search = _search, CameBy = cameBy, Place = through, Cost = total };
            _open.Enqueue(portal, total + Vector2.Distance(through, _goal));
        }
    }

    /// <summary>Where the straight way to the goal crosses a portal, or the end of the portal that is nearer to it.</summary>
    private static Vector2 Cross(Vector2 left, Vector2 right, Vector2 from, Vector2 to)
    {
        var edge = right - left;
        var way = to - from;
        var slant = way.X * edge.Y - way.Y * edge.X;
        var length = edge.LengthSquared();
        float share;
        if (MathF.Abs(slant) > 1e-6f) share = (way.Y * (left.X - from.X) - way.X * (left.Y - from.Y)) / slant;
        else share = length < 1e-9f ? 0 : Vector2.Dot(from - left, edge) / length;
        return left + edge * Math.Clamp(share, 0, 1);
    }

    private float DistanceToGoal(int rectangle, float height)
    {
        ref readonly var area = ref _rectangles.All[rectangle];
        var low = _ground.ToWorld(area.West, area.South);
        var high = _ground.ToWorld(area.East + 1, area.North + 1);
        var rise = MathF.Max(0, MathF.Max(area.Lowest - height, height - area.Highest));
        return Vector2.DistanceSquared(Vector2.Clamp(_goal, low, high), _goal) + rise * rise;
    }

    private void Trace(int portal)
    {
        for (; portal != Start; portal = _visits[portal].CameBy) _way.Add(portal);
        _way.Reverse();
    }

    private struct Visit
    {
        public int Search;
        public int CameBy;
        public Vector2 Place;
        public float Cost;
        public bool IsDone;
    }
}
