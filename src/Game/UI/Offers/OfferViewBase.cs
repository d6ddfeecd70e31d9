/*
 * Passes the prices and the discount from the bound model on to the price labels, and the two
 * buttons' clicks back to the model's commands.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Offers;

public abstract class OfferViewBase<T> : PopupViewBase<T> where T : OfferViewModelBase
{
    public required PriceLabels Prices { get; init; }
    public required Button BuyButton { get; init; }
    public required Button CloseButton { get; init; }

    public string Price
    {
        set => Prices.Price = value;
    }

    public string FullPrice
    {
        set => Prices.FullPrice = value;
    }

    public int Discount
    {
        set => Prices.Discount = value;
    }

    /// <summary>
    /// An override has to call this, or neither button works.
    /// </summary>
    protected override void OnBind()
    {
        OnClick(BuyButton, Model.Buy);
        OnClick(CloseButton, Model.Close);
    }
}
