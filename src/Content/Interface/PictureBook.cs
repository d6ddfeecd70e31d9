using Arena.Content.Interface.Kit.Icons;
using Arena.Content.Interface.Kit.Icons.Skills;

namespace Arena.Content.Interface;

/// <summary>Finds the drawing that belongs to a name of the configuration.</summary>
public static class PictureBook
{
    private static readonly Dictionary<string, Sprite> Drawings = new()
    {
        [SkillButtons.Attack] = MoveIcons.Fist,
        [SkillButtons.Evade] = MoveIcons.Dash,
        [SkillButtons.Gadget] = ThingIcons.Gadget,
        [SkillButtons.Power] = MoveIcons.Uppercut,
        [SkillButtons.Ultimate] = MoveIcons.Bolt,
        ["Cash"] = ThingIcons.Coin,
        ["DNA"] = ThingIcons.Shard,
        ["Offer.Pocketful"] = ThingIcons.Pile(1),
        ["Offer.Bagful"] = ThingIcons.Pile(2, 1),
        ["Offer.Suitcase"] = ThingIcons.Pile(3, 2),
        ["Offer.Safe"] = ThingIcons.Pile(4, 3, 2),
        ["Offer.GetawayVan"] = ThingIcons.Pile(5, 4, 3, 2),
        [GameResourcesList.HeroToken.Id!] = ThingIcons.Cup,
        [GameResourcesList.SilverCase.Id!] = ThingIcons.Case,
        [GameResourcesList.DisableAds.Id!] = SignIcons.NoFilm,
        [GameResourcesList.LynxShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.VanguardShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.JesterShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.TitanShard.Id!] = ThingIcons.Shard,
        [GameResourcesList.CometShard.Id!] = ThingIcons.Shard,
    };

    /// <summary>An empty picture of that name when nobody has drawn it.</summary>
    public static Sprite Find(string name)
    {
        const string skill = "Skill.";
        if (Drawings.TryGetValue(name, out var drawing)) return drawing;
        return (name.StartsWith(skill) ? SkillIcons.Find(new(name[skill.Length..])) : null) ?? new(name);
    }
}
