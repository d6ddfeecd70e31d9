/*
 * Gathers the pictures made of photos on one sheet, to compare the sizes in which they are used.
 * The template's action loads the game's settings, fills a column for each hero and then a grid of
 * small pictures below. Its local functions serve both parts: Find fetches a sprite by its id, and
 * Add also places it.
 */
using Arena.Common.Metagame.Core;
using Arena.Content;
using Arena.Content.Interface.Kit;
using Arena.Content.Interface.Photos;
using Arena.Content.Levels;
using Arena.Engine.Interface;

namespace Arena.Gallery;

/// <summary>The pictures that are made of photos: a column for each hero, then locations and levels.</summary>
internal static class InterfacePictures
{
    /// <summary>
    /// Leaves 38 between pictures 340 wide. A fifth column ends at 30 + 4 * 378 + 340 = 1882.
    /// </summary>
    private const float Column = 378;

    public static readonly Template Template = new("Pictures", sheet =>
    {
        var settings = new GameSet(typeof(InterfacePictures).Assembly).Settings;
        sheet.Put(Place.Fill()).Showing(PageSprites.Violet);
        foreach (var (i, hero) in Roster.Heroes.Index())
        {
            var x = 30 + i * Column;
            Add($"{hero.Name}.OfferGlow", x, 20, 340, 425);
            Add($"{hero.Name}.Offer", x, 20, 340, 425);
            Add($"{hero.Name}.List", x, 470, 126, 126);
            Add($"{hero.Name}.Level", x + 150, 470, 66, 66);
            Add($"{hero.Name}.LevelCompleted", x + 240, 470, 66, 66);
            sheet.AddImage("token", Place.UpperLeft(x + 150, 555, 80, 80), HeroPictures.TokenOf(hero).Icon);
            // First throws if no skill carries the hero's name as its character id, so the two
            // must match.
            var skill = settings.GameConfig.SkillSet.First(skill => skill.CharacterId == new CharacterId(hero.Name));
            Add(skill.PreviewIconId!, x, 660, 340, 245);
        }

        Sprite?[] small =
        [
            .. settings.SceneIcons.Icons.Select(icon => icon.LocationIcon), settings.SceneIcons.DefaultSprite,
            .. EnemyList.Bosses.Select(LevelOrder.ImageOf),
            Find("Promo_Character_Hidden"), Find("Promo_Character_Completed_Hidden"),
        ];
        // Ten to a row, each in its own size: index 13 lands at x = 420, y = 1000.
        foreach (var (i, sprite) in small.Index())
            sheet.AddImage("small", Place.UpperLeft(30 + i % 10 * 130, 920 + i / 10 * 80, sprite!.Size.X, sprite.Size.Y), sprite);

        Sprite Find(string id) => settings.AssetDatabase.GetSpriteAsset(new(id)).Sprite;

        void Add(string id, float x, float y, float width, float height) =>
            sheet.AddImage(id, Place.UpperLeft(x, y, width, height), Find(id));
    });
}
