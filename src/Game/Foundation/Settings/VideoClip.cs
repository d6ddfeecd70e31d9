namespace Arena.Game.Foundation.Settings;

/// <summary>A moving picture of the interface. Whoever draws the interface knows the film of this name.</summary>
public sealed record VideoClip(string Name);
