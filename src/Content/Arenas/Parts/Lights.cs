namespace Arena.Content.Arenas.Parts;

internal static class Lights
{
    /// <summary>A paper lantern that swings from a point above it.</summary>
    /// <param name="reach">How far it lights the ground and the walls; 0 glows only.</param>
    public static void Lantern(this Spot spot, float x, float y, float z, float radius, Paint paint, float reach = 0, float strength = 1)
    {
        var hung = spot.Swinging(y + radius * 2, 0.09f);
        hung.Ball(x, y, z, radius, radius * 2.1f, paint, paint.Mix(0xA81E3A, 0.62f), sides: radius > 0.3f ? 10 : 8);
        hung.Box(x, y + radius * 0.95f, z, radius * 0.7f, 0.07f, radius * 0.7f, SceneryColors.Dark, ink: false);
        hung.Box(x, y - radius * 1.1f, z, radius * 0.6f, 0.07f, radius * 0.6f, SceneryColors.Dark, ink: false);
        if (reach > 0) spot.Lamp(x, y, z, reach, paint, strength);
    }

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
