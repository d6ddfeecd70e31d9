namespace Arena.Game.UI.Mediators;

/// <summary>The pictures of a hero, from his default skin.</summary>
public sealed class HeroSprites(IDefaultCharacterSkinSetConfiguration defaultSkins, ICharacterSkinSetConfig skins, IAssetDatabase assets)
{
    /// <summary>Null when the skin names no such picture.</summary>
    public Sprite? Get(CharacterId hero, Func<CharacterSkinConfig, SpriteAssetId?> picture) =>
        picture(skins.GetCharacterSkinConfig(defaultSkins.GetDefaultCharacterSkin(hero))) is { } id
            ? assets.GetSpriteAsset(id).Sprite
            : null;
}
