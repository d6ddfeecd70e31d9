/*
 * Turns the values of an offer into label texts; the full price is wrapped in strikethrough tags.
 */
namespace Arena.Game.UI.Views.Widgets;

/// <summary>The three labels of an offer's price.</summary>
public sealed class PriceLabels(Label priceLabel, Label fullPriceLabel, Label discountLabel)
{
    public string? Price
    {
        set => priceLabel.Text = value ?? "";
    }

    public string? FullPrice
    {
        set => fullPriceLabel.Text = $"<s>{value}</s>";
    }

    /// <summary>In percent.</summary>
    public int Discount
    {
        // The minus sign is added here: 20 shows as -20%.
        set => discountLabel.Text = $"-{value}%";
    }
}
