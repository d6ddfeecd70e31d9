using Arena.Content.Demonstrations;

namespace Arena.Content.Interface;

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
        var skills = config.SkillSet.Select(skill => skill.IconId);
        var products = config.ShopProductSet.SelectMany(product => (SpriteAssetId[])[product.IconId, product.ContentPreviewId]);
        IEnumerable<SpriteAssetId> sprites = [new("Cash"), new("DNA"), .. skills, .. combos, .. products];
        var studio = new FilmStudio();
        return new()
        {
            SpriteAssetSet =
            [
                .. sprites.Distinct().Select(id => new SpriteAsset(id, PictureBook.Find(id!))),
                .. HeroList.Skills.Select(skill => new SpriteAsset(new(skill.PreviewName), SkillStills.Of(skill, studio))),
                .. Roster.Heroes.SelectMany(HeroPictures.Of),
                new(new("Promo_Character_Hidden"), FigureSprites.HiddenLevel(isCompleted: false)),
                new(new("Promo_Character_Completed_Hidden"), FigureSprites.HiddenLevel(isCompleted: true)),
            ],
            VideoAssetSet = [.. HeroList.Skills.Select(skill => new VideoClipAsset(new(skill.PreviewName), studio.ClipOf(skill)))],
        };
    }

    public static ResourcesViewSettings Resources() => new()
    {
        DefaultIcon = PictureBook.Find("Cash"),
        ResourceViewConfigs =
        [
            .. WithIcon.Select(id => new ResourceViewConfig(id, PictureBook.Find(id == GameResourcesList.softCoins ? "Cash" : id.Id!))),
            .. Roster.Heroes.Select(HeroPictures.TokenOf),
        ],
    };
}
