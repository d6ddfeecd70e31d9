namespace Arena.Engine.Navigation;

/// <summary>
/// The walkable ground as square cells. A column of the plan holds one cell for each floor, so a bridge and the way
/// beneath it are both there. Cells are linked where a unit can step from one to the other.
/// </summary>
internal sealed class Ground
{
    public const float CellSize = 0.25f;
    public const int Nowhere = -1;

    /// <summary>How far from a cell's height a point may be and still lie on it.</summary>
    private const float HeightTolerance = 0.6f;

    // East, north, west, south.
    public static readonly (int X, int Z)[] Sides = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    private readonly Vector3 _corner;
    private readonly int[] _firstInColumn;
    private readonly int[] _links;
    private readonly NavigationArea[] _areaOfZone;

    /// <param name="corner">Smallest x and z of the plan.</param>
    /// <param name="firstInColumn">For each column its first cell, and the number of cells at the end.</param>
    /// <param name="areaOfZone">What may be walked in each zone right now.</param>
    public Ground(
        Vector3 corner, int width, int depth, int[] firstInColumn, float[] heights, ushort[] zones,
        NavigationArea[] areaOfZone, float highestStep)
    {
        _corner = corner;
        _firstInColumn = firstInColumn;
        _areaOfZone = areaOfZone;
        Width = width;
        Depth = depth;
        Heights = heights;
        Zones = zones;
        _links = new int[heights.Length * 4];
        Array.Fill(_links, Nowhere);
        Link(highestStep);
    }

    public int Width { get; }
    public int Depth { get; }
    public float[] Heights { get; }
    public ushort[] Zones { get; }
    public int CellCount => Heights.Length;

    public int Next(int cell, int side) => _links[cell * 4 + side];

    public bool IsOpen(int zone, NavigationArea areas) => (_areaOfZone[zone] & areas) != 0;

    public (int First, int End) Column(int x, int z)
    {
        var column = z * Width + x;
        return (_firstInColumn[column], _firstInColumn[column + 1]);
    }

    /// <summary>From the plan's cells to the world, and back.</summary>
    public Vector2 ToWorld(float x, float z) => new(_corner.X + x * CellSize, _corner.Z + z * CellSize);
    public Vector2 ToPlan(float x, float z) => new((x - _corner.X) / CellSize, (z - _corner.Z) / CellSize);

    /// <summary>The cell under a point, or nowhere.</summary>
    public int CellAt(Vector3 point)
    {
        var plan = ToPlan(point.X, point.Z);
        if (plan.X < 0 || plan.Y < 0 || plan.X >= Width || plan.Y >= Depth) return Nowhere;
        var (first, end) = Column((int)plan.X, (int)plan.Y);
        var (found, nearest) = (Nowhere, HeightTolerance);
        for (var cell = first; cell < end; cell++)
        {
            var distance = MathF.Abs(Heights[cell] - point.Y);
            if (distance >= nearest) continue;
            (found, nearest) = (cell, distance);
        }

        return found;
    }

    /// <summary>Whether one can walk straight from one point to the other.</summary>
    public bool IsStraightWay(Vector3 from, Vector3 to, NavigationArea areas)
    {
        var (cell, goal) = (CellAt(from), CellAt(to));
        if (cell == Nowhere || goal == Nowhere) return false;
        var (start, end) = (ToPlan(from.X, from.Z), ToPlan(to.X, to.Z));
        var way = end - start;
        var (x, z) = ((int)start.X, (int)start.Y);
        var (eastwards, northwards) = (way.X > 0, way.Y > 0);

        // How much of the way leads to the next border between columns, and from one border to the next.
        var (stepX, stepZ) = (Share(1, way.X), Share(1, way.Y));
        var nextX = Share(eastwards ? x + 1 - start.X : start.X - x, way.X);
        var nextZ = Share(northwards ? z + 1 - start.Y : start.Y - z, way.Y);
        for (var crossings = Math.Abs((int)end.X - x) + Math.Abs((int)end.Y - z); crossings > 0; crossings--)
        {
            var crossesX = nextX < nextZ;
            cell = Next(cell, crossesX ? eastwards ? 0 : 2 : northwards ? 1 : 3);
            if (cell == Nowhere || !IsOpen(Zones[cell], areas)) return false;
            if (crossesX) nextX += stepX;
            else nextZ += stepZ;
        }

        return cell == goal;

        static float Share(float length, float whole) => whole == 0 ? float.MaxValue : length / MathF.Abs(whole);
    }

    private void Link(float highestStep)
    {
        for (var z = 0; z < Depth; z++)
            for (var x = 0; x < Width; x++)
                for (var side = 0; side < Sides.Length; side++)
                    Link(Column(x, z), x + Sides[side].X, z + Sides[side].Z, side, highestStep);
    }

    private void Link((int First, int End) column, int x, int z, int side, float highestStep)
    {
        if (x < 0 || z < 0 || x >= Width || z >= Depth) return;
        var other = Column(x, z);
        for (var cell = column.First; cell < column.End; cell++)
            for (var next = other.First; next < other.End; next++)
                if (MathF.Abs(Heights[next] - Heights[cell]) <= highestStep)
                    _links[cell * 4 + side] = next;
    }
}
