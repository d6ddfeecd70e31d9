namespace Arena.Game.Foundation.Localization;

/// <summary>A font of the interface. Whoever draws texts knows the file of this name.</summary>
public sealed record FontAsset(string Name);
