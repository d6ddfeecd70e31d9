namespace Arena.Game.Skills.Usage;

/// <summary>Skills and buttons of each kind of unit.</summary>
public sealed class UnitsSkillsDictionary : AuthoredAsset
{
    /// <summary>For presets without an entry.</summary>
    public UnitSkillsDecoder DefaultDecoder { get; set; } = new();

    public List<UnitSkillsDecoder> SkinDecoders { get; set; } = [];

    public UnitSkillsDecoder GetDecoder(UnitPreset preset) =>
        SkinDecoders.Find(decoder => DecoderSearchPredicate(decoder, preset)) ?? DefaultDecoder;

    public static bool DecoderSearchPredicate(UnitSkillsDecoder decoder, UnitPreset preset) =>
        decoder.Preset?.SecretUniqueKey == preset.SecretUniqueKey;
}

public sealed record UnitSkillsDecoder
{
    public UnitPreset? Preset { get; init; }

    /// <summary>Null if the unit gains nothing from obtained skills.</summary>
    public SkillsDecoderConfiguration? Decoder { get; init; }

    public ActiveSkillsUsageSequence ActiveSkillsSequence { get; init; } = new();
    public SkillsResources ActiveSkillsResources { get; init; } = new();
}

public sealed record SkillResource(ActiveSkillModel Model, Sprite Icon);
