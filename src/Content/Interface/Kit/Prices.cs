namespace Arena.Content.Interface.Kit;

/// <summary>Buttons that cost something.</summary>
public static class Prices
{
    private static readonly Color TooDear = Color.FromHex(0xFF9690);

    /// <summary>A green button with a coin. Its label takes the amount.</summary>
    public static ButtonParts AsPriceButton(this SceneObject owner) => owner.AsButton(Tone.Green, "", ThingIcons.Coin);

    /// <summary>Has the price on a green button turn red while the player can't pay it.</summary>
    public static PriceTag AsPriceTag(this ButtonParts button, Label price) => new(price, button.Style, TooDear);

    /// <summary>
    /// The price of an offer: the struck full price on the left, and the buy button with the discount's star on the right.
    /// Best at about 630 x 138.
    /// </summary>
    public static (Button Buy, PriceLabels Labels) AsOfferPrice(this SceneObject owner)
    {
        var (width, height) = (owner.Rectangle().Width, owner.Rectangle().Height);
        var struck = Letters.Inked with { StrikeColor = Inks.Coral };
        var full = owner.AddWord("fullPrice", Place.Left(0, width * 0.3f, height), "", height * 0.38f, Inks.Paper, struck);
        var buy = owner.Put("buyButton", Place.Right(0, width * 0.66f, height)).AsButton(Tone.Green, "", fontSize: height / 2);
        var discount = owner.Put("discount", Place.UpperRight(-height / 2, -height * 0.44f, height, height)).AsDiscount("");
        return (buy.Button, new(buy.Label!, full, discount));
    }
}
