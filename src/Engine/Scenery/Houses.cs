namespace Arena.Engine.Scenery;

public static class Houses
{
    private const float RoofHeight = 0.5f;

    public static void House(this Spot spot, in House house)
    {
        var random = spot.Draft.Random;
        var (x, z) = (house.Width / 2, house.Depth / 2);
        var (left, right) = (spot.ToWorld(new(-x, 0, -z)), spot.ToWorld(new(x, 0, -z)));
        var (backLeft, backRight) = (spot.ToWorld(new(-x, 0, z)), spot.ToWorld(new(x, 0, z)));
        var window = new Vector2(random.Range(0, WindowPattern.Count), random.Range(0, WindowPattern.Count)) / WindowPattern.Count;
        Front(spot, house, window, left, right, house.Width);
        Front(spot, house, window, right, backRight, house.Depth);
        Front(spot, house, window, backLeft, left, house.Depth);
        spot.Box(
            0, house.Top - spot.Origin.Y, 0, house.Width + RoofHeight, RoofHeight, house.Depth + RoofHeight,
            house.Roof ?? house.Wall.Lighter(0.12f), house.HasInk);
    }

    /// <summary>One wall, in two parts: windows glow only in the upper one.</summary>
    private static void Front(Spot spot, in House house, Vector2 firstWindow, Vector3 from, Vector3 to, float width)
    {
        var dark = MathF.Max(0, MathF.Floor((house.Top - house.DarkBelow) / house.WindowPitch)) * house.WindowPitch;
        var split = Math.Clamp(house.Top - dark, house.Foot, house.Top);
        Part(spot, house, firstWindow, from, to, width, house.Foot, split, glow: 0);
        Part(spot, house, firstWindow, from, to, width, split, house.Top, spot.Draft.Sun.Daylight.WindowGlow);
    }

    private static void Part(
        Spot spot, in House house, Vector2 firstWindow, Vector3 start, Vector3 end, float width, float low, float high, float glow)
    {
        if (high - low < 0.1f) return;
        var normal = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, end - start));
        var color = house.Wall.Value * spot.Draft.Sun.FromSun(normal);
        var (lower, upper) = (new Vector4(Hazy(spot, color, low), glow), new Vector4(Hazy(spot, color, high), glow));
        var (left, right) = (firstWindow.X, firstWindow.X + MathF.Max(1, MathF.Round(width / house.WindowPitch)) / WindowPattern.Count);
        var (bottom, top) = (Row(low, house, firstWindow), Row(high, house, firstWindow));
        var mesh = spot.Draft.Houses;
        mesh.Quad(
            spot.Group,
            mesh.Add(start with { Y = low }, normal, lower, new(left, bottom)),
            mesh.Add(end with { Y = low }, normal, lower, new(right, bottom)),
            mesh.Add(end with { Y = high }, normal, upper, new(right, top)),
            mesh.Add(start with { Y = high }, normal, upper, new(left, top)));
    }

    private static float Row(float height, in House house, Vector2 firstWindow) =>
        firstWindow.Y + (height - house.Top) / house.WindowPitch / WindowPattern.Count;

    /// <summary>Streets far below drown in haze.</summary>
    private static Vector3 Hazy(Spot spot, Vector3 color, float height) =>
        Vector3.Lerp(spot.Draft.Sun.Atmosphere.Fog.Rgb, color, Math.Clamp(1 + height / 30, 0.25f, 1));
}
