/*
 * Looks a picture up by name in two tables, one written by hand and one built from the skills of
 * all heroes. Find asks the handwritten table first, so an entry there hides a skill's icon of the
 * same name. A name in neither table yields a new sprite that carries only this name, so callers
 * get no null.
 */
namespace Arena.Content.Interface;

/// <summary>Finds the drawing that belongs to a name of the configuration.</summary>
public static class PictureBook
{
    /// <summary>
    /// Keys must match the configuration's names exactly. A key that is repeated here silently
    /// replaces the earlier drawing.
    /// </summary>
    private static readonly Dictionary<string, Sprite> Drawings = new()
    {
        [ButtonPress.IconOf(SkillFamilies.Attack)] = MoveIcons.Fist,
        [ButtonPress.IconOf(Controls.Evade)] = MoveIcons.Dash,
        [ButtonPress.IconOf(Controls.Gadget)] = ThingIcons.Gadget,
        [ButtonPress.IconOf(Controls.Power)] = MoveIcons.Uppercut,
        [ButtonPress.IconOf(SkillFamilies.Interaction)] = MoveIcons.Grab,
        [ButtonPress.IconOf(SkillFamilies.Ultimate)] = MoveIcons.Bolt,
        ["Cash"] = ThingIcons.Coin,
        ["DNA"] = ThingIcons.Shard,
        ["Offer.Pocketful"] = ThingIcons.Pile(1),
        ["Offer.Bagful"] = ThingIcons.Pile(2, 1),
        ["Offer.Suitcase"] = ThingIcons.Pile(3, 2, 1),
        ["Offer.Safe"] = ThingIcons.Pile(4, 3, 2, 1),
        ["Offer.GetawayVan"] = ThingIcons.Pile(5, 4, 3, 2, 1),
        [GameResourcesList.HeroToken.Id!] = ThingIcons.Cup,
        [GameResourcesList.SilverCase.Id!] = ThingIcons.Case,
        [GameResourcesList.DisableAds.Id!] = SignIcons.NoFilm,
        [GameResourcesList.LynxShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.VanguardShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.JesterShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.TitanShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.CometShard.Id!] = ThingIcons.Shard,
    };

    /// <summary>
    /// Filled from the skills themselves, so a new skill needs no entry above. Two skills with the
    /// same IconName would make ToDictionary throw, and the whole class would then fail to
    /// initialise.
    /// </summary>
    private static readonly Dictionary<string, Sprite> SkillIcons =
        HeroList.Skills.ToDictionary(skill => skill.IconName, skill => skill.Icon.ToSprite(skill.Id!));

    /// <summary>An empty picture of that name when nobody has drawn it.</summary>
    public static Sprite Find(string name) => Drawings.GetValueOrDefault(name) ?? SkillIcons.GetValueOrDefault(name) ?? new(name);
}
