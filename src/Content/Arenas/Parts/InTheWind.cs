namespace Arena.Content.Arenas.Parts;

internal static class InTheWind
{
    private static readonly Paint White = 0xFFFDF4;

    /// <summary>Washing between two posts.</summary>
    public static void WashingLine(this Spot spot, float width, float height, Paint post, params ReadOnlySpan<Paint> sheets)
    {
        foreach (var side in (ReadOnlySpan<float>)[-width / 2, width / 2])
        {
            spot.Box(side, 0, 0, 0.1f, height + 0.15f, 0.1f, post);
            spot.Box(side, height, 0, 0.12f, 0.08f, 0.9f, post);
        }

        spot.Beam(new(-width / 2, height + 0.02f, 0), new(width / 2, height + 0.02f, 0), 0.03f, SceneryColors.Dark, ink: false);
        var pitch = width / sheets.Length;
        for (var i = 0; i < sheets.Length; i++)
        {
            var length = 1 + i * 3 % 4 * 0.17f;
            var sheet = spot.At((i + 0.5f - sheets.Length / 2f) * pitch, height - length, 0).Swinging(length, 0.09f);
            sheet.Box(0, 0, 0, pitch * 0.78f, length, 0.04f, sheets[i]);
            sheet.Box(0, 0.1f, -0.03f, pitch * 0.78f, 0.1f, 0.02f, sheets[i].Darker(0.18f), ink: false);
        }
    }

    /// <summary>A row of small flags on a rope.</summary>
    public static void Pennants(this Spot spot, Vector3 from, Vector3 to, float sag, params Paint[] paints) =>
        spot.Rope(from, to, sag, SceneryColors.Dark, 9, (number, bend) =>
        {
            var flag = spot.At(bend.X, bend.Y - 0.42f, bend.Z).Swinging(0.42f, 0.16f);
            flag.Box(0, 0, 0, 0.34f, 0.42f, 0.03f, paints[number % paints.Length], ink: false);
        });

    /// <summary>A bird that glides on the wind.</summary>
    public static void Gull(this Spot spot, float size)
    {
        var bird = spot.Drifting(2.4f);
        foreach (var side in (ReadOnlySpan<float>)[-size, size])
        {
            var elbow = new Vector3(side * 0.5f, size * 0.3f, 0);
            var tip = new Vector3(side * 1.2f, size * 0.08f, 0);
            bird.Beam(Vector3.Zero, elbow, size * 0.16f, White, ink: false);
            bird.Beam(elbow, tip, size * 0.12f, White, ink: false);
            bird.Beam(tip, tip + new Vector3(side * 0.16f, -size * 0.06f, 0), size * 0.1f, SceneryColors.Slate, ink: false);
        }
    }
}
