using Arena.Content.Interface.Kit.Icons;
using Arena.Engine.Interface.Pointer;
using Arena.Game.Services.Local;

namespace Arena.Content.Services;

/// <summary>An advertisement for the game itself.</summary>
public static class AdCard
{
    public static readonly Template Template = new("AdCard", Build);

    private static void Build(SceneObject root)
    {
        root.Put(Place.Fill()).Add<PointerBlocker>();
        var card = root.Put("card", Place.Fill()).Showing(PageSprites.Violet);
        root.Add(new AdCardView
        {
            Card = card,
            CardButton = card.Add<Button>(),
            CloseButton = card.Put("closeButton", Place.UpperRight(36, 36, 69, 66)).AsButton(Tone.Red, icon: SignIcons.Close).Button,
            SecondsLabel = card.AddWord("seconds", Place.Center(300, 200), "", Letters.HeroWord, Inks.Lemon, Letters.Fiery),
            ProgressBar = card.Put("bar", Place.Lower(60, 900, 30)).AsBar(Inks.Sun, Inks.Orange).Value,
            RewardNote = card.AddText("note", Place.Lower(110, 900, 40), "Watch to the end", Letters.Large, Color.White).Object,
        });
    }
}
