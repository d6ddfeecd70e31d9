using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.CashCounter;

/// <summary>The cash counter above the lobby and the reward screens.</summary>
public sealed class CashPopupView : PopupViewBase<CashPopupViewModel>
{
    public required RunningCounter CashLabel { get; init; }
    public required Button CashShopButton { get; init; }

    public int Cash
    {
        set => CashLabel.Value = value;
    }

    protected override void OnBind() => OnClick(CashShopButton, Model.OpenCashShop);
}
