using Arena.Engine.Figures;

namespace Arena.Engine.Tests.Figures;

public class DistanceTests
{
    private static readonly Dictionary<string, Func<float, float, float>> Shapes = new()
    {
        ["segment"] = (x, y) => SignedDistance.ToSegment(x, y, 0, 0, 0, 2),
        ["path"] = (x, y) => SignedDistance.ToPath(x, y, 0, 0, 0, 2, 2, 2),
        ["diamond"] = (x, y) => SignedDistance.ToDiamond(x, y, 3, 4),
        ["box"] = (x, y) => SignedDistance.ToBox(x, y, 1, 2),
        ["disc"] = (x, y) => SignedDistance.ToDisc(x, y, 2),
        ["star"] = (x, y) => SignedDistance.ToStar(x, y, 2, 1),
        ["lines"] = (x, _) => SignedDistance.ToLines(x, 1),
    };

    [Theory]
    [InlineData("segment", 1, 1, 1)]
    [InlineData("segment", 3, 6, 5)]
    [InlineData("path", 1.5f, 2.5f, 0.5f)]
    [InlineData("diamond", 3, 0, 0)]
    [InlineData("diamond", 0, 0, -2.4f)]
    [InlineData("box", 0, 3, 1)]
    [InlineData("disc", 3, 4, 3)]
    [InlineData("star", 0, 2, 0)]
    [InlineData("star", 0, -1, 0)]
    [InlineData("lines", 7.75f, 0, 0.25f)]
    [InlineData("lines", -0.5f, 0, 0)]
    public void Distances_are_measured_from_the_edge(string shape, float x, float y, float expected) =>
        Assert.Equal(expected, Shapes[shape](x, y), 1e-4f);
}
