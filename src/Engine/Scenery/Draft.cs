namespace Arena.Engine.Scenery;

/// <summary>A corner before light falls on it.</summary>
internal readonly record struct DraftCorner(Vector3 Position, Vector3 Normal, Vector3 Color, Vector2 Sway)
{
    public static DraftCorner Between(in DraftCorner left, in DraftCorner right, float share) => left with
    {
        Position = Vector3.Lerp(left.Position, right.Position, share),
        Color = Vector3.Lerp(left.Color, right.Color, share),
        Sway = Vector2.Lerp(left.Sway, right.Sway, share),
    };
}

/// <summary>A face with its lower edge from A to B and its upper edge from D to C. A triangle has C and D in one.</summary>
internal readonly record struct DraftFace(DraftCorner A, DraftCorner B, DraftCorner C, DraftCorner D, bool Glows, int Group)
{
    public bool IsTriangle => C.Position == D.Position;
}

/// <summary>
/// What the kit has put up so far. Lamps shine last, when all of them are known, so parts may come in any order.
/// </summary>
internal sealed class Draft(PlaceLight sun)
{
    /// <summary>The light without lamps.</summary>
    public PlaceLight Sun => sun;

    public RandomSource Random { get; } = new(7);
    public List<DraftFace> Faces { get; } = [];
    public SceneryMeshBuilder Ink { get; } = new();
    public SceneryMeshBuilder Houses { get; } = new();

    /// <summary>Squares that turn to the eye: each corner lies in the middle, and tells how far it is from there.</summary>
    public SceneryMeshBuilder Halos { get; } = new();

    public List<Lamp> Lamps { get; } = [];
    public List<GroundShadow> Shadows { get; } = [];

    public void Cast(ReadOnlySpan<Vector3> corners, int group)
    {
        if (GroundShadow.Of(corners, sun.Atmosphere.Sun, group) is { } shadow) Shadows.Add(shadow);
    }

    /// <summary>The faces with all light on them. Wide ones are cut, so that a lamp's pool does not tint a whole wall.</summary>
    /// <param name="origin">Where in the place the draft's own origin stands, and how it is turned.</param>
    public SceneryMesh BuildFaces(PlaceLight light, Vector3 origin, Quaternion turn)
    {
        const float wide = 3;
        var mesh = new SceneryMeshBuilder();
        foreach (var face in Faces)
        {
            var width = Vector3.Distance(face.A.Position, face.B.Position);
            var parts = width < wide || face.Glows || face.IsTriangle || !HasPool(face, width) ? 1 : (int)(width / 2);
            for (var i = 0; i < parts; i++) Add(face, (float)i / parts, (i + 1f) / parts);
        }

        return mesh.Build();

        bool HasPool(in DraftFace face, float width)
        {
            var middle = origin + Vector3.Transform((face.A.Position + face.C.Position) / 2, turn);
            foreach (var lamp in light.Lamps)
                if (lamp.Reach < width * 3 && Vector3.Distance(middle, lamp.Position) < lamp.Reach + width / 2)
                    return true;
            return false;
        }

        void Add(in DraftFace face, float from, float to)
        {
            var a = Number(face, DraftCorner.Between(face.A, face.B, from));
            var b = Number(face, DraftCorner.Between(face.A, face.B, to));
            var c = Number(face, DraftCorner.Between(face.D, face.C, to));
            if (face.IsTriangle) mesh.Triangle(face.Group, a, b, c);
            else mesh.Quad(face.Group, a, b, c, Number(face, DraftCorner.Between(face.D, face.C, from)));
        }

        int Number(in DraftFace face, in DraftCorner corner)
        {
            var brightness = face.Glows
                ? Vector3.One
                : light.On(origin + Vector3.Transform(corner.Position, turn), Vector3.Transform(corner.Normal, turn));
            return mesh.Add(corner.Position, corner.Normal, new(corner.Color * brightness, 1), corner.Sway);
        }
    }
}
