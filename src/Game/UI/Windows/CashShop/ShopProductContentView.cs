namespace Arena.Game.UI.Windows.CashShop;

public sealed class ShopProductContentView : ComponentViewBase<ShopProductContentViewModel>
{
    public required Image ContentPreviewImage { get; init; }
    public required Image ProductIconImage { get; init; }
    public required Label CountLabel { get; init; }

    public Sprite? ContentPreview
    {
        set => ContentPreviewImage.Sprite = value;
    }

    public Sprite? ProductIcon
    {
        set => ProductIconImage.Sprite = value;
    }

    public int ProductCount
    {
        set => CountLabel.Text = $"{value}";
    }
}
