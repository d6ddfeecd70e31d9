namespace Arena.Content.Arenas.Parts;

internal static class Lights
{
    /// <summary>A paper lantern that swings from a point above it.</summary>
    /// <param name="reach">How far it lights the ground and the walls; 0 glows only.</param>
    public static void Lantern(this Spot spot, float x, float y, float z, float radius, Paint paint, float reach = 0, float strength = 1)
    {
        var hung = spot.Swinging(y + radius * 2, 0.09f);
        hung.Ball(x, y, z, radius, radius * 2.1f, paint, paint.Mix(0xA81E3A, 0.62f), spot.LampsAreLit, sides: radius > 0.3f ? 10 : 8);
        hung.Box(x, y + radius * 0.95f, z, radius * 0.7f, 0.07f, radius * 0.7f, SceneryColors.Dark, ink: false);
        hung.Box(x, y - radius * 1.1f, z, radius * 0.6f, 0.07f, radius * 0.6f, SceneryColors.Dark, ink: false);
        if (reach > 0) spot.Lamp(x, y, z, reach, paint, strength);
    }

    /// <summary>A lamp with a hood, on a wall.</summary>
    public static void WallLamp(this Spot spot, float x, float y, float z, Paint paint, float reach = 7, float strength = 2)
    {
        spot.Box(x, y + 0.14f, z - 0.2f, 0.56f, 0.12f, 0.44f, SceneryColors.Dark, top: 0.6f);
        spot.Box(x, y, z - 0.22f, 0.4f, 0.14f, 0.26f, paint, ink: false, glow: spot.LampsAreLit);
        spot.Halo(x, y, z - 0.25f, 0.8f, paint);
        spot.Lamp(x, y, z - 1.2f, reach, paint, strength);
    }

    /// <summary>Three floodlights on a mast, turned to the middle of the place.</summary>
    public static void Floodlights(this Spot spot, float height, Paint post, Paint light, float reach = 10, float strength = 1.5f)
    {
        spot.Box(0, 0, 0, 0.5f, 0.25f, 0.5f, post);
        spot.Box(0, 0, 0, 0.16f, height, 0.16f, post);
        spot.Box(0, height - 0.1f, 0, 2.3f, 0.12f, 0.14f, post);
        for (var i = -1; i <= 1; i++)
        {
            var head = spot.At(i * 0.85f, height + 0.05f, -0.1f).Tilted(24);
            head.Box(0, 0, 0, 0.66f, 0.5f, 0.22f, SceneryColors.Dark);
            head.Box(0, 0.06f, -0.13f, 0.54f, 0.38f, 0.05f, light, ink: false, glow: spot.LampsAreLit);
            head.Halo(0, 0.25f, -0.2f, 0.8f, light);
        }

        spot.Lamp(0, 3.5f, -6, reach, light.Mix(0xFF9A3C, 0.4f), strength);
    }

    /// <summary>A small light that warns whoever flies by.</summary>
    public static void Beacon(this Spot spot, float x, float y, float z, float size = 0.16f)
    {
        Paint red = 0xFF4A44;
        spot.Box(x, y, z, size, size * 1.3f, size, red, ink: false, glow: spot.LampsAreLit);
        spot.Halo(x, y + size / 2, z, size * 4, red);
    }

    /// <summary>Bulbs on a sagging wire.</summary>
    public static void Bulbs(this Spot spot, Vector3 from, Vector3 to, float sag, int count, params Paint[] paints) =>
        spot.Rope(from, to, sag, SceneryColors.Dark, count + 1, (number, bend) =>
        {
            var paint = paints[number % paints.Length];
            spot.Box(bend.X, bend.Y - 0.2f, bend.Z, 0.13f, 0.17f, 0.13f, paint, ink: false, glow: spot.LampsAreLit);
            spot.Halo(bend.X, bend.Y - 0.12f, bend.Z, 0.42f, paint);
        });

    /// <summary>A sagging rope, with something at each of its bends.</summary>
    /// <param name="each">Told the number of the bend and its place.</param>
    public static void Rope(this Spot spot, Vector3 from, Vector3 to, float sag, Paint paint, int pieces, Action<int, Vector3>? each = null)
    {
        for (var i = 0; i < pieces; i++)
        {
            spot.Beam(Bend(i), Bend(i + 1), 0.035f, paint, ink: false);
            if (i > 0) each?.Invoke(i - 1, Bend(i));
        }

        Vector3 Bend(int number)
        {
            var share = (float)number / pieces;
            return Vector3.Lerp(from, to, share) - new Vector3(0, sag * 4 * share * (1 - share), 0);
        }
    }
}
