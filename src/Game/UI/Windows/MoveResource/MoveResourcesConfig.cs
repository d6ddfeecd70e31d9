namespace Arena.Game.UI.Windows.MoveResource;

/// <summary>One flight of a resource to its counter.</summary>
public sealed record MoveResourcesConfig(Sprite? ResourceIcon, Transform SourcePoint, Transform TargetPoint, int Amount);
