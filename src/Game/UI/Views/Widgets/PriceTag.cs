using Arena.Game.UI.Views.Styles;

namespace Arena.Game.UI.Views.Widgets;

/// <summary>The price on a button. Both change their colour while the player is short of cash.</summary>
public sealed class PriceTag(Label label, ButtonTemplate button, Color unaffordable)
{
    private readonly Color _affordable = label.Color;

    public string Text => label.Text;

    public int Price
    {
        set => label.Text = $"{value}";
    }

    public bool CanPay
    {
        set
        {
            label.Color = value ? _affordable : unaffordable;
            button.ApplyStyle(value ? ButtonStyleType.Claim : ButtonStyleType.Neutral);
        }
    }
}
