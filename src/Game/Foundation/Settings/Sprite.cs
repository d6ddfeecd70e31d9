namespace Arena.Game.Foundation.Settings;

/// <summary>A picture of the interface. Whoever draws the interface knows the drawing of this name.</summary>
public sealed record Sprite(string Name);
