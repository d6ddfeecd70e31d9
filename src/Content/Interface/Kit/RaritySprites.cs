using Rarity = Arena.Game.UI.Views.Widgets.ContentItemViewModel.Rarity;

namespace Arena.Content.Interface.Kit;

/// <summary>The frames of rewards: the rarer, the warmer and the brighter.</summary>
public static class RaritySprites
{
    private static readonly (Rarity Rarity, Color Upper, Color Lower, float Rays)[] Looks =
    [
        (Rarity.Common, Inks.Grape, Inks.Violet, 0),
        (Rarity.Uncommon, Color.FromHex(0x2E7C50), Inks.Green, 0),
        (Rarity.Rare, Inks.Teal, Inks.Mint, 0.2f),
        (Rarity.Epic, Inks.Violet, Inks.Coral, 0.26f),
        (Rarity.Legendary, Inks.Orange, Inks.Sun, 0.45f),
    ];

    public static List<RaritySprite> Fronts =>
        [.. Looks.Select(look => new RaritySprite(look.Rarity, PanelSprites.Pane(look.Upper, look.Lower, 2, 0.03f, look.Rays)))];

    /// <summary>A reward that is not revealed yet shows only how rare it is.</summary>
    public static List<RaritySprite> Backs =>
        [.. Looks.Select(look => new RaritySprite(look.Rarity, PanelSprites.Pane(Inks.Night, look.Upper, 2, 0.03f)))];
}
