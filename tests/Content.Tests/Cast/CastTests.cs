using Arena.Engine.Drawing;
using Arena.Engine.Figures;

namespace Arena.Content.Tests.Cast;

public class CastTests
{
    private readonly Wardrobe _wardrobe = new(new MemoryLogger());

    public static TheoryData<string> Names => new(Roster.All.Select(figure => figure.Name));

    /// <summary>A frame has time for a crowd only if nobody takes more than this.</summary>
    private static int MostTriangles(FigureDetail detail) => detail switch
    {
        FigureDetail.Full => 5000,
        FigureDetail.High => 3400,
        FigureDetail.Medium => 2700,
        FigureDetail.Low => 2100,
        _ => 1400,
    };

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Everybody_is_closed_dressed_and_cheap_enough(string name)
    {
        var figure = Roster.Find(name)!;
        await _wardrobe.Prepare(figure);
        var model = _wardrobe.Get(figure);
        foreach (var detail in Enum.GetValues<FigureDetail>())
        {
            var mesh = model.Mesh(detail)!;
            Assert.InRange(mesh.TriangleCount, 300, MostTriangles(detail));
            Assert.InRange(ShareTurnedInwards(mesh), 0, 0.04f);
        }

        Assert.True(ColorsOf(model.Costume!.Unpack()) > 100);
    }

    [Fact]
    public void A_face_follows_the_moves_of_its_figure()
    {
        var world = new World(new() { Logger = new MemoryLogger() });
        var skin = new Casting().SkinOf(Roster.Heroes[0]).Build(world);
        var renderer = skin.Require<FigureRenderer>();
        skin.SetActive(true);
        world.Loop.StepFrames(2);
        Assert.Equal(Expression.Calm, renderer.Face);

        var length = skin.Require<Animator>().SetTrigger("Hit", 0);
        world.Loop.StepFrames(2);
        Assert.Equal(Expression.Hurt, renderer.Face);
        world.Loop.StepFrames((int)(length * 60) + 2);
        Assert.Equal(Expression.Calm, renderer.Face);
    }

    /// <summary>A limb whose mirror image was wound the wrong way would be drawn inside out.</summary>
    private static float ShareTurnedInwards(FigureMesh mesh)
    {
        var inwards = 0;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Indices[i]], mesh.Vertices[mesh.Indices[i + 1]], mesh.Vertices[mesh.Indices[i + 2]]);
            var outward = Vector3.Cross(c.Position - a.Position, b.Position - a.Position);
            if (Vector3.Dot(outward, a.Normal + b.Normal + c.Normal) < 0) inwards++;
        }

        return inwards / (mesh.Indices.Length / 3f);
    }

    private static int ColorsOf(Texture texture)
    {
        var colors = new HashSet<int>();
        for (var i = 0; i < texture.Pixels.Length; i += 4) colors.Add(BitConverter.ToInt32(texture.Pixels, i));
        return colors.Count;
    }
}
