namespace Arena.Game.Units;

public interface ICharacterSkinSetConfig
{
    /// <summary>The one entry with this id; a configuration error when there is none.</summary>
    CharacterSkinConfig GetCharacterSkinConfig(CharacterSkinId id);
}

/// <summary>How a hero looks in battle and on the screens.</summary>
public sealed class CharacterSkinConfig
{
    public required CharacterSkinId Id { get; set; }
    public required Skin Skin { get; set; }
    public SpriteAssetId? BattleHudSprite { get; set; }
    public SpriteAssetId? PromoLevelSprite { get; set; }
    public SpriteAssetId? PromoLevelCompletedSprite { get; set; }
    public SpriteAssetId? CharactersListSprite { get; set; }
    public SpriteAssetId? PromoCharacterSprite { get; set; }
    public SpriteAssetId? PromoCharacterGlowSprite { get; set; }
}
