namespace Arena.Common.Metagame.Core;

/// <summary>A playable hero; the same text as the hero's unit kind.</summary>
public sealed class CharacterId(string? value) : EntityId<CharacterId>(value)
{
    public static explicit operator CharacterId(string? text) => new(text);
    public static implicit operator UnitId(CharacterId? id) => new(id);
}

/// <summary>A unit kind in the units database, hero or enemy.</summary>
public sealed class UnitId(string? value) : EntityId<UnitId>(value)
{
    public static explicit operator UnitId(string? text) => new(text);
    public static explicit operator CharacterId(UnitId? id) => new(id);
}

public sealed class SkillId(string? value) : EntityId<SkillId>(value)
{
    public static explicit operator SkillId(string? text) => new(text);
}

public sealed class ChestId(string? value) : EntityId<ChestId>(value)
{
    public static explicit operator ChestId(string? text) => new(text);
}

public sealed class ContentPackId(string? value) : EntityId<ContentPackId>(value)
{
    public static explicit operator ContentPackId(string? text) => new(text);
}

public sealed class OfferId(string? value) : EntityId<OfferId>(value)
{
    public static explicit operator OfferId(string? text) => new(text);
}

/// <summary>What the application store calls a product.</summary>
public sealed class InAppProductId(string? value) : EntityId<InAppProductId>(value)
{
    public static explicit operator InAppProductId(string? text) => new(text);
}

/// <summary>What the game configuration calls a store purchase.</summary>
public sealed class InAppPurchaseId(string? value) : EntityId<InAppPurchaseId>(value)
{
    public static explicit operator InAppPurchaseId(string? text) => new(text);
}

public sealed class SpriteAssetId(string? value) : EntityId<SpriteAssetId>(value)
{
    public static explicit operator SpriteAssetId(string? text) => new(text);
}

public sealed class VideoClipAssetId(string? value) : EntityId<VideoClipAssetId>(value)
{
    public static explicit operator VideoClipAssetId(string? text) => new(text);
}

public class CharacterSkinId(string? value) : EntityId<CharacterSkinId>(value)
{
    public static explicit operator CharacterSkinId(string? text) => new(text);
}
