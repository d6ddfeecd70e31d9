/*
 * Ties heroes to their pictures through ids made of a name and a suffix. SkinOf writes those ids
 * into a skin's configuration, while Of draws the sprites and files them under the same ids. The
 * two meet only if a CharacterId prints as its figure's Name and both use the same suffixes, so
 * change them together.
 */
namespace Arena.Content.Interface.Photos;

/// <summary>The pictures that every hero has, by the ids that his skin names.</summary>
public static class HeroPictures
{
    /// <summary>Heroes take these grounds in turn.</summary>
    private static readonly (Color Upper, Color Lower)[] Grounds =
    [
        (Inks.Orange, Inks.Sun), (Inks.Teal, Inks.Mint), (Inks.Coral, Inks.Orange), (Color.FromHex(0x5A6BB0), Inks.OnViolet),
        (Inks.Violet, Inks.Dusk),
    ];

    public static CharacterSkinConfig SkinOf(CharacterId hero, Skin skin) => new()
    {
        Id = new(hero),
        Skin = skin,
        BattleHudSprite = new($"{hero}.Battle"),
        CharactersListSprite = new($"{hero}.List"),
        PromoLevelSprite = new($"{hero}.Level"),
        PromoLevelCompletedSprite = new($"{hero}.LevelCompleted"),
        PromoCharacterSprite = new($"{hero}.Offer"),
        PromoCharacterGlowSprite = new($"{hero}.OfferGlow"),
    };

    public static IEnumerable<SpriteAsset> Of(FigureSpec hero)
    {
        var (upper, lower) = GroundOf(hero);
        // One sprite serves both the battle display and the list of characters.
        var portrait = FigureSprites.Portrait(hero, upper, lower);
        return
        [
            new(new($"{hero.Name}.Battle"), portrait),
            new(new($"{hero.Name}.List"), portrait),
            new(new($"{hero.Name}.Level"), FigureSprites.Level(hero, upper)),
            new(new($"{hero.Name}.LevelCompleted"), FigureSprites.Level(hero, upper, isCompleted: true)),
            new(new($"{hero.Name}.Offer"), FigureSprites.Whole(hero)),
            new(new($"{hero.Name}.OfferGlow"), FigureSprites.Glow(hero)),
        ];
    }

    public static ResourceViewConfig TokenOf(FigureSpec hero) =>
        new(new($"{hero.Name}Token"), FigureSprites.Token(hero, GroundOf(hero).Upper));

    /// <summary>
    /// The place in the roster picks the ground, so with five grounds the sixth hero gets the first
    /// one again, and reordering the roster recolours heroes. The hero must be in the roster:
    /// otherwise the index is -1, which the remainder keeps, and the lookup throws.
    /// </summary>
    private static (Color Upper, Color Lower) GroundOf(FigureSpec hero) => Grounds[Roster.Heroes.ToList().IndexOf(hero) % Grounds.Length];
}
