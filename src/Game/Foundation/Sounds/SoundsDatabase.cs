using Arena.Engine.Audio;

namespace Arena.Game.Foundation.Sounds;

/// <summary>Every sound that the game plays by key. Of two with one key the first counts.</summary>
public sealed class SoundsDatabase : AuthoredAsset
{
    public List<SoundSettings> Sounds { get; set; } = [];
}

public sealed class SoundSettings
{
    public required string Key { get; set; }

    /// <summary>While it is heard, it is not started once more.</summary>
    public bool BlockDuplicates { get; set; }

    public float Volume { get; set; } = 1;

    /// <summary>Lowest and highest, drawn anew for each play.</summary>
    public Vector2 PitchRange { get; set; } = Vector2.One;

    public MixerGroup? AudioMixerGroup { get; set; }

    /// <summary>Comes from a place in the world. The values below count only then.</summary>
    public bool Is3D { get; set; }

    public float DopplerLevel { get; set; }
    public float Spread { get; set; }
    public float MinDistance { get; set; } = 1;
    public float MaxDistance { get; set; } = 500;

    /// <summary>One is drawn for each play.</summary>
    public required IReadOnlyList<AudioClip> Clips { get; set; }
}
