namespace Arena.Content.Cast;

/// <summary>Everything that fighters hold, throw or drop.</summary>
public static class Weapons
{
    public static readonly WeaponShape Pistol = new("Pistol", held =>
    {
        var grip = held.Fitting;
        return
        [
            Box(grip, 0.075f, 0.075f, new(0.034f, 0.135f, 0.024f), Swatch.GunSteel),
            Box(grip, 0.010f, 0, new(0.075f, 0.030f, 0.021f), Swatch.Black),
            TubeShapes.Rod(grip.At(0.20f, 0.080f), grip.At(0.245f, 0.080f), 0.017f * grip.Size, grip.Side, Swatch.Steel, grip.Weights, 6),
        ];
    });

    public static readonly WeaponShape Rifle = new("Rifle", grip =>
    [
        Box(grip, 0.10f, 0.075f, new(0.042f, 0.20f, 0.028f), Swatch.GunSteel),
        Box(grip, -0.215f, 0.055f, new(0.050f, 0.130f, 0.024f), Swatch.Wood, 0.62f),
        TubeShapes.Rod(grip.At(0.28f, 0.085f), grip.At(0.62f, 0.085f), 0.016f, grip.Side, Swatch.Steel, grip.Weights, 6),
        Box(grip, 0.37f, 0.078f, new(0.032f, 0.090f, 0.028f), Swatch.Wood),
        Box(grip, 0.145f, -0.035f, new(0.085f, 0.032f, 0.020f), Swatch.Black),
        .. grip.Detail > 0.5f ? [Box(grip, 0.07f, 0.135f, new(0.018f, 0.075f, 0.018f), Swatch.Black)] : Array.Empty<Tube>(),
    ]);

    public static readonly WeaponShape Blunderbuss = new("Blunderbuss", grip =>
    [
        Box(grip, 0.05f, 0.055f, new(0.050f, 0.24f, 0.034f), Swatch.Wood),
        Barrel(grip, [0.08f, 0.50f, 0.62f, 0.72f], [0.038f, 0.042f, 0.070f, 0.130f], Swatch.Metal),
    ]);

    public static readonly WeaponShape FlareGun = new("Flare gun", grip =>
    [
        Box(grip, 0.010f, 0, new(0.075f, 0.032f, 0.023f), Swatch.Black),
        Barrel(grip, [-0.04f, 0.22f, 0.225f, 0.28f], [0.044f, 0.044f, 0.058f, 0.058f], Swatch.Accent),
    ]);

    /// <summary>Two short tubes on the fist.</summary>
    public static readonly WeaponShape FistRockets = new("Fist rockets", grip =>
    [
        .. ((float[])[-0.026f, 0.026f]).Select(height => TubeShapes.Rod(
            grip.At(-0.08f, height) + grip.Side * 0.055f, grip.At(0.07f, height) + grip.Side * 0.055f, 0.024f, grip.Side, Swatch.Steel,
            grip.Weights, 6)),
    ]);

    public static readonly WeaponShape Baton = new("Baton", grip =>
    [
        Upright(grip, [-0.085f, 0.085f], [0.024f, 0.024f], Swatch.Black),
        Upright(grip, [0.080f, 0.56f], [0.019f, 0.023f], Swatch.Steel),
    ]);

    public static readonly WeaponShape Bat = new("Bat", grip =>
    [
        Upright(grip, [-0.10f, -0.085f, -0.06f, 0.14f, 0.42f, 0.70f, 0.74f],
            [0.030f, 0.030f, 0.019f, 0.022f, 0.042f, 0.050f, 0.036f], Swatch.Wood),
        Upright(grip, [-0.055f, 0.10f], [0.024f, 0.025f], Swatch.Black),
    ]);

    /// <summary>What an orchestra obeys, only longer, with a spark at its tip.</summary>
    public static readonly WeaponShape Wand = new("Wand", grip =>
    [
        Upright(grip, [-0.09f, -0.05f, 0.07f, 0.12f], [0.012f, 0.034f, 0.026f, 0.012f], Swatch.Accent),
        Upright(grip, [0.10f, 0.60f], [0.014f, 0.011f], Swatch.Cream),
        Upright(grip, [0.58f, 0.63f, 0.67f, 0.78f], [0.010f, 0.046f, 0.034f, 0.002f], Swatch.Glow),
    ]);

    public static readonly WeaponShape Grenade = new("Grenade", grip =>
    {
        var centre = grip.At(0.02f, 0.050f);
        var middle = new CrossSection(centre, 0.050f) { Side = grip.Side, Ahead = Vector3.Cross(grip.Side, grip.Up) };
        return
        [
            TubeShapes.Egg(middle, grip.Up, 0.062f, Swatch.Glass, grip.Weights, segments: 8, rings: 6),
            TubeShapes.Rod(centre + grip.Up * 0.055f, centre + grip.Up * 0.088f, 0.022f, grip.Side, Swatch.Steel, grip.Weights, 6),
            TubeShapes.Hose(
                [centre + grip.Up * 0.088f, centre + grip.Up * 0.075f + grip.Forward * 0.045f, centre
                    + grip.Forward * 0.062f + grip.Up * 0.01f],
                [0.012f, 0.012f, 0.010f], grip.Side, Swatch.Steel, grip.Weights, segments: 4, flatness: 0.6f),
        ];
    });

    public static readonly WeaponShape Bottle = new("Bottle", grip =>
        BottleAt(grip.At(0, -0.055f), grip.Up, grip.Side, 1.1f, grip.Weights, grip.Detail));

    public static readonly IReadOnlyList<WeaponShape> All =
        [Pistol, Rifle, Baton, Bat, Wand, Grenade, Bottle, Blunderbuss, FlareGun, FistRockets];

    public static WeaponHold HoldOf(WeaponShape weapon) => weapon switch
    {
        _ when weapon == Pistol => WeaponHold.Pistol,
        _ when weapon == Rifle => WeaponHold.Rifle,
        _ when weapon == Baton || weapon == Bat || weapon == Wand => WeaponHold.Stick,
        _ => WeaponHold.Throwable,
    };

    public static Tube[] BottleAt(Vector3 foot, Vector3 up, Vector3 side, float size, Weighting weights, float detail)
    {
        Vector3 At(float height) => foot + up * (height * size);
        var (body, neck) = (0.042f * size, 0.017f * size);
        if (detail < 0.7f)
            return [TubeShapes.Hose([At(0), At(0.14f), At(0.19f), At(0.27f)], [body, body, neck, neck], side, Swatch.Glass, weights, 5)];
        return
        [
            TubeShapes.Hose(
                [At(0), At(0.012f), At(0.13f), At(0.18f), At(0.25f)], [body * 0.86f, body, body, neck, neck],
                side, Swatch.Glass, weights, 7),
            TubeShapes.Hose([At(0.24f), At(0.285f)], [neck * 1.2f, neck * 0.8f], side, Swatch.Cream, weights, 5),
        ];
    }

    /// <param name="half">Half its height, length and thickness.</param>
    private static Tube Box(in Grip grip, float forward, float up, Vector3 half, Swatch swatch, float taper = 1) =>
        TubeShapes.Block(grip.At(forward, up), grip.Up, grip.Forward, grip.Side, half, swatch, grip.Weights, grip.Detail < 0.7f, taper);

    private static Tube Barrel(Grip grip, float[] lengths, ReadOnlySpan<float> radii, Swatch swatch) =>
        TubeShapes.Hose([.. lengths.Select(length => grip.At(length, 0.085f))], radii, grip.Side, swatch, grip.Weights, segments: 8);

    private static Tube Upright(in Grip grip, ReadOnlySpan<float> heights, ReadOnlySpan<float> radii, Swatch swatch)
    {
        var points = new Vector3[heights.Length];
        for (var i = 0; i < points.Length; i++) points[i] = grip.At(0, heights[i]);
        return TubeShapes.Hose(points, radii, grip.Side, swatch, grip.Weights, segments: 8);
    }
}
