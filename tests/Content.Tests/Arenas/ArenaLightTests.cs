/*
 * Checks that signal colors differ enough from the ground picture of each place in each light, and
 * that PlaceLibrary caches the two places used last. The color test measures distances in RGB
 * scaled to 0 to 1.
 */
using Arena.Content.Arenas;
using Arena.Engine.Scenery;

namespace Arena.Content.Tests.Arenas;

public class ArenaLightTests
{
    private const int Resolution = 256;

    public static TheoryData<string> Names => [.. ArenaList.InEveryLight.Select(place => place.Name)];

    /// <summary>
    /// Looks at the ground where most fights take place, without its darkest twentieth. Black and white are 1.7 apart.
    /// </summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Warnings_and_dark_trousers_stand_out_from_the_ground_in_every_light(string name)
    {
        const int warningRed = 0xFF3B3A, signYellow = 0xFFD628, trouserBlue = 0x1D2A5C;
        var ground = PlaceModel.Build(ArenaList.Named(name), Resolution).Ground.Unpack().Pixels;
        Assert.All([warningRed, signYellow, trouserBlue], color =>
        {
            var distances = new List<float>();
            // Only the middle is sampled: rows and columns 42 to 212 of 256, which makes 29241
            // pixels.
            for (var row = Resolution / 6; row < Resolution * 5 / 6; row++)
                for (var column = Resolution / 6; column < Resolution * 5 / 6; column++)
                {
                    // A pixel takes four bytes, of which the first three are compared.
                    var pixel = ground.AsSpan((row * Resolution + column) * 4, 3);
                    distances.Add(Vector3.Distance(new Vector3(pixel[0], pixel[1], pixel[2]) / 255, Color.FromHex(color).Rgb));
                }

            distances.Sort();
            // After sorting, index 1462 passes over the twentieth of the pixels closest to the
            // color, so a few similar spots do not fail the test.
            Assert.InRange(distances[distances.Count / 20], 0.3f, 1.7f);
        });
    }

    [Fact]
    public void A_library_keeps_the_two_places_that_were_asked_for_last()
    {
        var library = new PlaceLibrary(Resolution);
        var (seen, next, other) = (ArenaList.All[0], ArenaList.All[1], ArenaList.All[2]);
        var first = library.Get(seen);
        library.Get(next);
        // This repeated request also makes the first place the most recent, so the third place
        // pushes out the second instead.
        Assert.Same(first, library.Get(seen));

        library.Get(other);
        Assert.Same(first, library.Get(seen));
        library.Get(next);
        library.Get(other);
        // Two other places were asked for since, so the first had to be built anew.
        Assert.NotSame(first, library.Get(seen));
    }
}
