namespace Arena.Engine.Navigation;

/// <summary>Cells of one zone that form a rectangle of the plan: whoever is in it can walk straight to any place of it.</summary>
internal readonly record struct NavigationCell(
    int West, int South, int East, int North, int Zone, float Lowest, float Highest, int FirstPortal, int EndPortal);

/// <summary>The part of a rectangle's edge that leads into another one, as seen by somebody who goes through.</summary>
internal readonly record struct Portal(int To, Vector2 Left, Vector2 Right);

/// <summary>The ground in few pieces, since a search over single cells takes a hundred times as long.</summary>
internal sealed class NavigationCells
{
    private const int LongestEdge = 24;

    private readonly Ground _ground;
    private readonly int[] _rectangleOfCell;
    private readonly List<Portal> _portals = [];

    public NavigationCells(Ground ground)
    {
        _ground = ground;
        _rectangleOfCell = new int[ground.CellCount];
        Array.Fill(_rectangleOfCell, Ground.Nowhere);
        var corners = Cover();
        All = new NavigationCell[corners.Count];
        for (var i = 0; i < All.Length; i++) All[i] = Finish(i, corners[i]);
        Portals = [.. _portals];
    }

    public NavigationCell[] All { get; }
    public Portal[] Portals { get; }

    public int Of(int cell) => _rectangleOfCell[cell];

    /// <summary>The cell of a rectangle in a column that it covers.</summary>
    public int CellIn(int rectangle, int x, int z)
    {
        var (first, end) = _ground.Column(x, z);
        for (var cell = first; cell < end; cell++)
            if (_rectangleOfCell[cell] == rectangle)
                return cell;
        return Ground.Nowhere;
    }

    /// <summary>The cell of a rectangle that is nearest to a place of the world's plan, and the place within the rectangle.</summary>
    public (int Cell, Vector2 Place) Nearest(int rectangle, Vector2 place)
    {
        const float margin = 0.01f;
        ref readonly var area = ref All[rectangle];
        var plan = _ground.ToPlan(place.X, place.Y);
        plan.X = Math.Clamp(plan.X, area.West + margin, area.East + 1 - margin);
        plan.Y = Math.Clamp(plan.Y, area.South + margin, area.North + 1 - margin);
        return (CellIn(rectangle, (int)plan.X, (int)plan.Y), _ground.ToWorld(plan.X, plan.Y));
    }

    /// <summary>Each cell that is still free grows into the larger one of two rectangles.</summary>
    private List<(int X, int Z, int Width, int Depth)> Cover()
    {
        var corners = new List<(int, int, int, int)>();
        var (eastFirst, northFirst) = (new List<int>(), new List<int>());
        for (var z = 0; z < _ground.Depth; z++)
        {
            for (var x = 0; x < _ground.Width; x++)
            {
                var (first, end) = _ground.Column(x, z);
                for (var cell = first; cell < end; cell++)
                {
                    if (_rectangleOfCell[cell] != Ground.Nowhere) continue;
                    var width = Grow(cell, 0, 1, eastFirst);
                    var depth = Grow(cell, 1, 0, northFirst);
                    var isWide = eastFirst.Count >= northFirst.Count;
                    foreach (var covered in isWide ? eastFirst : northFirst) _rectangleOfCell[covered] = corners.Count;
                    corners.Add(isWide ? (x, z, width, eastFirst.Count / width) : (x, z, northFirst.Count / depth, depth));
                }
            }
        }

        return corners;
    }

    /// <summary>
    /// Fills a list with a first row along one side and as many equal rows across as there are. Returns the row's length.
    /// </summary>
    private int Grow(int start, int along, int across, List<int> cells)
    {
        cells.Clear();
        for (var cell = start; cells.Count < LongestEdge && IsFree(cell, start); cell = _ground.Next(cell, along)) cells.Add(cell);
        var length = cells.Count;
        for (var row = 1; row < LongestEdge; row++)
        {
            for (var i = 0; i < length; i++)
            {
                var cell = _ground.Next(cells[(row - 1) * length + i], across);
                if (IsFree(cell, start) && (i == 0 || _ground.Next(cells[^1], along) == cell))
                {
                    cells.Add(cell);
                    continue;
                }

                cells.RemoveRange(row * length, i);
                return length;
            }
        }

        return length;
    }

    private bool IsFree(int cell, int start) =>
        cell != Ground.Nowhere && _rectangleOfCell[cell] == Ground.Nowhere && _ground.Zones[cell] == _ground.Zones[start];

    private NavigationCell Finish(int index, (int X, int Z, int Width, int Depth) corner)
    {
        var (west, south) = (corner.X, corner.Z);
        var (east, north) = (west + corner.Width - 1, south + corner.Depth - 1);
        var (lowest, highest) = (float.MaxValue, float.MinValue);
        for (var z = south; z <= north; z++)
        {
            for (var x = west; x <= east; x++)
            {
                var height = _ground.Heights[CellIn(index, x, z)];
                (lowest, highest) = (MathF.Min(lowest, height), MathF.Max(highest, height));
            }
        }

        var firstPortal = _portals.Count;
        for (var side = 0; side < Ground.Sides.Length; side++) AddPortals(index, side, west, south, east, north);
        return new(west, south, east, north, _ground.Zones[CellIn(index, west, south)], lowest, highest, firstPortal, _portals.Count);
    }

    /// <summary>One portal for each stretch of an edge that leads into the same neighbour.</summary>
    private void AddPortals(int index, int side, int west, int south, int east, int north)
    {
        var isAlongZ = Ground.Sides[side].X != 0;
        var edge = side switch { 0 => east, 1 => north, 2 => west, _ => south };
        var (start, end) = isAlongZ ? (south, north) : (west, east);
        var (neighbour, since) = (Ground.Nowhere, start);
        for (var at = start; at <= end + 1; at++)
        {
            var next = at > end ? Ground.Nowhere : _ground.Next(isAlongZ ? CellIn(index, edge, at) : CellIn(index, at, edge), side);
            var to = next == Ground.Nowhere ? Ground.Nowhere : _rectangleOfCell[next];
            if (to == neighbour) continue;
            if (neighbour != Ground.Nowhere) _portals.Add(Between(side, edge, since, at - 1, neighbour));
            (neighbour, since) = (to, at);
        }
    }

    /// <summary>From the middle of the first cell to that of the last, so that nobody brushes along a corner.</summary>
    private Portal Between(int side, int edge, int first, int last, int to)
    {
        var border = edge + (side is 0 or 1 ? 1 : 0);
        var isAlongZ = Ground.Sides[side].X != 0;
        var low = isAlongZ ? _ground.ToWorld(border, first + 0.5f) : _ground.ToWorld(first + 0.5f, border);
        var high = isAlongZ ? _ground.ToWorld(border, last + 0.5f) : _ground.ToWorld(last + 0.5f, border);
        return side is 0 or 3 ? new(to, high, low) : new(to, low, high);
    }
}
