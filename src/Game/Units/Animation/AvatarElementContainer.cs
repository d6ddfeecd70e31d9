namespace Arena.Game.Units.Animation;

public enum AvatarMeshElement
{
    None,

    /// <summary>The cocoon that a webbed unit sits in.</summary>
    Web,
}

/// <summary>A part of the skin that can be shown and hidden.</summary>
public sealed record AvatarElementContainer(AvatarMeshElement Type, Transform Element, Material Mat);
