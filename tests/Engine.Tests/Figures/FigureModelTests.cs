using Arena.Engine.Animation;
using Arena.Engine.Figures;

namespace Arena.Engine.Tests.Figures;

public class FigureModelTests
{
    private static readonly FigureSpec Figure = new("Somebody", new PlainCostume())
    {
        Palette = new()
        {
            Suit = new(1, 0, 0), Second = new(0, 1, 0), Accent = new(0, 0, 1), Glove = new(1, 1, 0),
            Boot = new(0, 1, 1), Skin = new(1, 0, 1),
        },
        Weapon = new("Stick", grip => [TubeShapes.Rod(grip.At(0), grip.At(0.5f), 0.02f, grip.Side, Swatch.Wood, grip.Weights)]),
        TextureSize = 256,
    };

    // Below it the neck ends in the head.
    private const float Chin = 1.76f;

    [Fact]
    public async Task Every_point_of_the_skin_finds_its_own_colour_in_the_texture()
    {
        var model = await Make(Figure);
        var costume = model.Costume!.Unpack();
        foreach (var vertex in model.Mesh(FigureDetail.Full)!.Vertices)
        {
            Color? expected = BoneOf(vertex) switch
            {
                Bone.Chest => Figure.Palette.Suit,
                Bone.RightForearm => Figure.Palette.Accent,
                Bone.LeftForearm => Figure.Palette.Glove,
                Bone.RightShin or Bone.LeftShin => Figure.Palette.Second,
                Bone.RightToe or Bone.LeftToe => Figure.Palette.Boot,
                Bone.Head when vertex.Position.Y > Chin => Figure.Palette.Skin,
                _ => null,
            };
            if (expected is { } color) Assert.Equal(color.ToHex(), ColorAt(costume, vertex.Texture).ToHex());
        }
    }

    [Fact]
    public async Task Other_faces_are_found_by_shifting_the_calm_one()
    {
        var model = await Make(Figure);
        var costume = model.Costume!.Unpack();
        var shift = AtlasLayout.FaceShift(Expression.Hurt);
        var heads = model.Mesh(FigureDetail.Full)!.Vertices.Where(vertex => BoneOf(vertex) == Bone.Head && vertex.Position.Y > Chin)
            .ToList();
        Assert.NotEmpty(heads);
        foreach (var vertex in heads)
        {
            var place = vertex.Texture * new Vector2(shift.X, shift.Y) + new Vector2(shift.Z, shift.W);
            Assert.Equal(FigureColors.Dark.ToHex(), ColorAt(costume, place).ToHex());
        }
    }

    [Fact]
    public void Each_vertex_goes_where_its_bones_carry_it()
    {
        const uint Bones = (uint)Bone.Chest | (uint)Bone.Head << 8 | (uint)Bone.Hips << 16, Most = 204, Rest = 51;
        var bones = new Vector4[Skeleton.BoneCount * 3];
        Place(Bone.Chest, Matrix4x4.CreateTranslation(10, 0, 0));
        Place(Bone.Head, Matrix4x4.CreateRotationZ(MathF.PI / 2));
        Place(Bone.Hips, Matrix4x4.CreateTranslation(0, 0, 100));
        var point = new FigureVertex(new(1, 2, 3), Vector3.UnitX, new(0.25f, 0.75f), Bones, Weights: 255);

        var posed = new PosedVertex[2];
        new FigureMesh([point, point with { Weights = Most | Rest << 8 }], []).Pose(bones, posed);

        Assert.Equal(new(new(11, 2, 3), Vector3.UnitX, new(0.25f, 0.75f)), posed[0]);
        Assert.Equal(0, Vector3.Distance(new(0.8f * 11 + 0.2f * -2, 0.8f * 2 + 0.2f * 1, 3), posed[1].Position), 1e-5f);
        Assert.Equal(0, Vector3.Distance(new(0.8f, 0.2f, 0), posed[1].Normal), 1e-5f);

        void Place(Bone bone, Matrix4x4 place)
        {
            for (var axis = 0; axis < 3; axis++)
                bones[(int)bone * 3 + axis] = new(place[0, axis], place[1, axis], place[2, axis], place[3, axis]);
        }
    }

    [Theory]
    [InlineData(0.4f, false)]
    [InlineData(0.02f, true)]
    public async Task Of_head_and_globe_only_the_outer_one_is_drawn(float radius, bool isHeadSeen)
    {
        var middle = new Vector3(0, 1.88f, 0);
        Gear globe = figure => figure.Add(TubeShapes.Egg(
            new(middle, radius), Vector3.UnitY, radius, Swatch.Glass, Limbs.On(Bone.Head), segments: 12));
        var mesh = (await Make(Figure with { Gear = [globe] })).Mesh(FigureDetail.Full)!;
        var distances = mesh.Indices.Select(index => Vector3.Distance(mesh.Vertices[index].Position, middle)).ToList();
        Assert.Equal(isHeadSeen, distances.Exists(distance => distance is > 0.05f and < 0.15f));
        Assert.Equal(!isHeadSeen, distances.Exists(distance => MathF.Abs(distance - radius) < 0.001f));
    }

    [Fact]
    public async Task A_costume_that_fails_is_reported_and_leaves_nothing_to_draw()
    {
        var log = new MemoryLogger();
        var model = new Wardrobe(log).Get(Figure with { Name = "Nobody", Gear = [_ => throw new InvalidOperationException("no gear")] });
        await Assert.ThrowsAnyAsync<Exception>(() => model.Ready);
        Assert.Null(model.Costume);
        Assert.Contains(log.Lines, line => line.Message.StartsWith("The costume of Nobody can't be made"));
    }

    /// <summary>The bone that carries a point alone.</summary>
    private static Bone? BoneOf(FigureVertex vertex) => (vertex.Weights & 255) > 250 ? (Bone)(vertex.Bones & 255) : null;

    private static async Task<FigureModel> Make(FigureSpec figure)
    {
        var wardrobe = new Wardrobe(new MemoryLogger());
        await wardrobe.Prepare(figure);
        return wardrobe.Get(figure);
    }

    private static Color ColorAt(Texture texture, Vector2 place)
    {
        var (x, y) = ((int)(place.X * texture.Width), (int)(place.Y * texture.Height));
        var pixel = texture.Pixels.AsSpan((y * texture.Width + x) * 4, 3);
        return new(pixel[0] / 255f, pixel[1] / 255f, pixel[2] / 255f);
    }
}
