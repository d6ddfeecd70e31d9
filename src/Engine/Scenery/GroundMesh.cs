namespace Arena.Engine.Scenery;

/// <summary>
/// The flat ground of all places, cut into fields so that fog falls on it evenly. Its corners name places in the ground's picture.
/// </summary>
public static class GroundMesh
{
    private const float Edge = ArenaScenery.HalfWidth + ArenaScenery.BeltWidth;

    /// <summary>Inside the border.</summary>
    public static SceneryMesh Inner { get; } = BuildInner();

    /// <summary>The belt beyond it, with a picture of its own.</summary>
    public static SceneryMesh Belt { get; } = BuildBelt();

    private static SceneryMesh BuildInner()
    {
        var mesh = new SceneryMeshBuilder();
        Add(mesh, new(-ArenaScenery.HalfWidth), new(ArenaScenery.HalfWidth), (4, 4), ArenaScenery.HalfWidth);
        return mesh.Build();
    }

    private static SceneryMesh BuildBelt()
    {
        var mesh = new SceneryMeshBuilder();
        Add(mesh, new(-Edge, ArenaScenery.HalfWidth), new(Edge, Edge), (4, 1), Edge);
        Add(mesh, new(-Edge, -Edge), new(Edge, -ArenaScenery.HalfWidth), (4, 1), Edge);
        Add(mesh, new(ArenaScenery.HalfWidth, -ArenaScenery.HalfWidth), new(Edge, ArenaScenery.HalfWidth), (1, 4), Edge);
        Add(mesh, new(-Edge, -ArenaScenery.HalfWidth), new(-ArenaScenery.HalfWidth, ArenaScenery.HalfWidth), (1, 4), Edge);
        return mesh.Build();
    }

    /// <param name="picture">Half the width that the picture covers.</param>
    private static void Add(SceneryMeshBuilder mesh, Vector2 low, Vector2 high, (int Columns, int Rows) fields, float picture)
    {
        for (var row = 0; row < fields.Rows; row++)
            for (var column = 0; column < fields.Columns; column++)
                mesh.Quad(SceneryGroups.Middle, Corner(column, row), Corner(column + 1, row),
                    Corner(column + 1, row + 1), Corner(column, row + 1));

        int Corner(int column, int row)
        {
            var at = low + (high - low) * new Vector2((float)column / fields.Columns, (float)row / fields.Rows);
            return mesh.Add(new(at.X, 0, at.Y), Vector3.UnitY, Vector4.One, (at / picture + Vector2.One) / 2);
        }
    }
}
