using Arena.Engine.Effects;

namespace Arena.Engine.Tests.Effects;

public class GhostTrailTests
{
    private readonly TestWorld _test = new();

    [Fact]
    public void Only_a_dash_leaves_ghosts_and_they_fade()
    {
        var dancer = new SceneObject(_test.World, "dancer");
        var body = new FigureRenderer(new("nobody", Costume: null));
        dancer.Add(body);
        dancer.Add(new GhostTrail { Body = body });
        dancer.SetActive(true);

        Assert.Equal(1, FiguresAfterMoving(6));
        Assert.InRange(FiguresAfterMoving(15), 4, 9);
        Assert.Equal(1, FiguresAfterMoving(0));

        int FiguresAfterMoving(float speed)
        {
            for (var frame = 0; frame < 20; frame++)
            {
                dancer.Transform.Position += new Vector3(0, 0, speed / 60);
                _test.Step();
            }

            return _test.World.Drawing.Of<FigureRenderer>().Count;
        }
    }
}
