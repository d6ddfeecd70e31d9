using Arena.Content.Interface;

namespace Arena.Content.Settings;

/// <summary>Every picture and film that the interface is asked for by id.</summary>
public static class Pictures
{
    private static readonly ResourceId[] WithIcon =
    [
        GameResourcesList.softCoins, GameResourcesList.HeroToken, GameResourcesList.SilverCase, GameResourcesList.DisableAds,
        GameResourcesList.LynxShard, GameResourcesList.VanguardShard, GameResourcesList.JesterShard,
        GameResourcesList.TitanShard, GameResourcesList.CometShard,
    ];

    public static AssetDatabase Of(GameConfig config)
    {
        var combos = config.SkillSet.SelectMany(skill => skill.ComboSequence).Select(item => item.IconId);
        var skills = config.SkillSet.SelectMany(skill => (SpriteAssetId[])[skill.IconId, skill.PreviewIconId]);
        var products = config.ShopProductSet.SelectMany(product => (SpriteAssetId[])[product.IconId, product.ContentPreviewId]);
        var heroes = config.CharacterSet.SelectMany(hero => SpritesOf(Portraits(hero.Id)));
        IEnumerable<SpriteAssetId> sprites = [new("Cash"), new("DNA"), .. skills, .. combos, .. products, .. heroes];
        var films = config.SkillSet.Select(skill => skill.VideoClipId);
        return new()
        {
            SpriteAssetSet = [.. sprites.Distinct().Select(id => new SpriteAsset(id, PictureBook.Find(id!)))],
            VideoAssetSet = [.. films.Distinct().Select(id => new VideoClipAsset(id, new(id!)))],
        };
    }

    public static ResourcesViewSettings Resources() => new()
    {
        DefaultIcon = PictureBook.Find("Cash"),
        ResourceViewConfigs =
            [.. WithIcon.Select(id => new ResourceViewConfig(id, PictureBook.Find(id == GameResourcesList.softCoins ? "Cash" : id.Id!)))],
    };

    /// <summary>A hero's skin with his pictures on the screens.</summary>
    public static CharacterSkinConfig SkinOf(CharacterId hero, Skin skin)
    {
        var portraits = Portraits(hero);
        return new()
        {
            Id = new(hero),
            Skin = skin,
            BattleHudSprite = portraits.BattleHud,
            CharactersListSprite = portraits.CharactersList,
            PromoLevelSprite = portraits.PromoLevel,
            PromoLevelCompletedSprite = portraits.PromoLevelCompleted,
            PromoCharacterSprite = portraits.PromoCharacter,
            PromoCharacterGlowSprite = portraits.PromoCharacterGlow,
        };
    }

    /// <summary>Portraits are photographs, so they come when the game runs already.</summary>
    public static void SetPortrait(AssetDatabase pictures, CharacterId hero, Texture bust)
    {
        var portrait = Interface.Kit.Portraits.Of($"{hero}", bust);
        var ids = Portraits(hero);
        foreach (var id in (SpriteAssetId[])[ids.BattleHud, ids.CharactersList]) pictures.AddOrReplaceSpriteAsset(new(id, portrait));
    }

    private static HeroPortraits Portraits(CharacterId hero) => new(
        new($"{hero}.Battle"), new($"{hero}.List"), new($"{hero}.Level"),
        new($"{hero}.LevelCompleted"), new($"{hero}.Offer"), new($"{hero}.OfferGlow"));

    private static SpriteAssetId[] SpritesOf(HeroPortraits hero) =>
        [hero.BattleHud, hero.CharactersList, hero.PromoLevel, hero.PromoLevelCompleted, hero.PromoCharacter, hero.PromoCharacterGlow];

    private sealed record HeroPortraits(
        SpriteAssetId BattleHud, SpriteAssetId CharactersList, SpriteAssetId PromoLevel, SpriteAssetId PromoLevelCompleted,
        SpriteAssetId PromoCharacter, SpriteAssetId PromoCharacterGlow);
}
