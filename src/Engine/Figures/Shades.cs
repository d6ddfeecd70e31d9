namespace Arena.Engine.Figures;

public static class Shades
{
    /// <summary>A darker or lighter kind of the same colour.</summary>
    public static Color Times(this Color color, float brightness) =>
        new(color.R * brightness, color.G * brightness, color.B * brightness, color.A);
}
