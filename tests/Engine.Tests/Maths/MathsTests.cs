/*
 * Checks rotations, angles, curves and random numbers at the values where such formulas tend to
 * break: poles, opposite directions, the ends of ranges and keys that share a time. Results are
 * compared within a tolerance where rounding plays a part.
 */
namespace Arena.Engine.Tests.Maths;

public class MathsTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(30, 200, 350)]
    [InlineData(300, 10, 90)]
    [InlineData(89, 45, 0)]
    public void Angles_come_back_as_they_were_given(float pitch, float yaw, float roll)
    {
        var angles = Rotations.Euler(pitch, yaw, roll).ToEuler();
        Assert.True(Vector3.Distance(new(pitch, yaw, roll), angles) < 0.05f, $"{angles}");
    }

    [Fact]
    public void Looking_straight_up_or_down_turns_nobody_round()
    {
        // Forward is parallel to the usual up direction here, so the sideways axis cannot come
        // from their cross product.
        foreach (var forward in new[] { Vector3.UnitY, -Vector3.UnitY })
        {
            var rotation = Rotations.Look(forward);
            Assert.True(Vector3.Distance(forward, rotation.Forward()) < 1e-4f);
            Assert.True(Vector3.Distance(Vector3.UnitX, rotation.Right()) < 1e-4f, $"{rotation.Right()}");
        }
    }

    [Fact]
    public void Any_direction_turns_into_any_other()
    {
        var random = new RandomSource(3);
        for (var i = 0; i < 200; i++)
        {
            var from = random.OnSphere();
            // Every tenth pair is exactly opposite, where the two directions alone define no axis
            // to turn about.
            var to = i % 10 == 0 ? -from : random.OnSphere();
            Assert.True(Vector3.Distance(to, Vector3.Transform(from, Rotations.Between(from, to))) < 1e-2f, $"{from} to {to}");
        }
    }

    /// <summary>
    /// Wrap gives 0 up to but not including 360, WrapSigned more than -180 up to 180. Adding 360 to
    /// -1e-9 rounds to 360 in a float, which must still come out as 0.
    /// </summary>
    [Theory]
    [InlineData(-90, 270, -90)]
    [InlineData(360, 0, 0)]
    [InlineData(540, 180, 180)]
    [InlineData(-180, 180, 180)]
    [InlineData(-1e-9f, 0, 0)]
    public void Angles_wrap(float angle, float wrapped, float signed)
    {
        Assert.Equal(wrapped, Angles.Wrap(angle), 3);
        Assert.Equal(signed, Angles.WrapSigned(angle), 3);
    }

    [Fact]
    public void A_curve_holds_its_ends_and_meets_its_keys()
    {
        var line = Curve.Linear((1, 2), (2, 4), (4, 0));
        Assert.Equal([2, 3, 4, 1, 0], new[] { 0, 1.5f, 2, 3.5f, 9 }.Select(line.At));
        // Two keys at 1 make a jump, and at exactly 1 the later key counts.
        var step = Curve.Linear((0, 0), (1, 0), (1, 5), (2, 5));
        Assert.Equal([0, 5, 5], new[] { 0.99f, 1, 1.5f }.Select(step.At));
        var soft = Curve.Smooth((0, 0), (1, 1));
        Assert.Equal(0.5f, soft.At(0.5f), 4);
        // A straight line would give 0.1; the smooth curve starts flat.
        Assert.InRange(soft.At(0.1f), 0, 0.05f);
    }

    [Fact]
    public void Random_values_keep_their_ranges_and_repeat_with_their_seed()
    {
        var random = new RandomSource(5);
        // ToArray fixes the numbers, as a lazy query would draw new ones when read again. Whole
        // numbers exclude the upper bound.
        var numbers = Enumerable.Range(0, 1000).Select(_ => random.Range(2, 5)).ToArray();
        Assert.Equal([2, 3, 4], numbers.Distinct().Order());
        Assert.All(Enumerable.Range(0, 1000), _ => Assert.InRange(random.Range(0.1f, 0.7f), 0.1f, 0.7f));
        var inner = Enumerable.Range(0, 4000).Count(_ => random.InsideCircle(2).Length() < 1);
        // Half the radius holds a quarter of the area, so about 1000 of 4000 evenly spread points.
        Assert.InRange(inner, 850, 1150);

        var again = new RandomSource(5);
        Assert.Equal(numbers, Enumerable.Range(0, 1000).Select(_ => again.Range(2, 5)));
        Assert.Equal(3, random.Range(3, 3));
    }
}
