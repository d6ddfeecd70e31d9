namespace Arena.Engine.Interface;

/// <summary>
/// Draws the graphics of its object once more behind them, moved and in one colour. An object that has none lends its shadow
/// to its first child.
/// </summary>
public sealed class Shadow : Component
{
    public Color Color { get; set; } = Color.Black;
    public Vector2 Distance { get; set; } = new(-3, -4);
}
