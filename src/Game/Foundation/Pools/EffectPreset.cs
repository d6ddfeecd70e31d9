namespace Arena.Game.Foundation.Pools;

/// <summary>Which effect, by the tag of its pool.</summary>
public sealed record EffectSelector(string Tag)
{
    public override string ToString() => Tag;
}

/// <summary>An effect and its place on a unit.</summary>
public sealed class EffectPreset : AuthoredAsset
{
    public required EffectSelector Effect { get; set; }
    public float Lifetime { get; set; }

    /// <summary>Pieces are born on the surface of the unit's skin.</summary>
    public bool UseUnitMesh { get; set; }

    /// <summary>Pieces are born on the part of the skin that is named here.</summary>
    public bool UseCustomMesh { get; set; }

    public string CustomMeshName { get; set; } = "";

    /// <summary>Stays on the bone and turns with it.</summary>
    public bool AttachToBoneRotation { get; set; }

    /// <summary>Stays on the unit's body, whose turn also turns the offset.</summary>
    public bool AttachToBoneTranslation { get; set; }

    public Bone Bone { get; set; }

    /// <summary>Name or path below the skin, in place of <see cref="Bone"/>.</summary>
    public string NonHumanoidBone { get; set; } = "";

    public Vector3 Offset { get; set; }

    /// <summary>Starts turned like the bone, not like the body.</summary>
    public bool BoneRotation { get; set; }

    /// <summary>Degrees about its own axes, on top.</summary>
    public Vector3 Rotation { get; set; }

    public bool SetScale { get; set; }
    public Vector3 Scale { get; set; } = Vector3.One;
}
