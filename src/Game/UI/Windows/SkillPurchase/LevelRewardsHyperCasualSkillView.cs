using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.SkillPurchase;

/// <summary>The card of a skill that can be bought after a level.</summary>
public sealed class LevelRewardsHyperCasualSkillView : SkillPreviewViewBase<LevelRewardsHyperCasualSkillViewModel>
{
    public required Button UnlockButton { get; init; }
    public required PriceTag PriceTag { get; init; }
    public required SceneObject PurchaseRoot { get; init; }
    public required SceneObject PurchasedRoot { get; init; }

    public int Price
    {
        set => PriceTag.Price = value;
    }

    public bool CanPay
    {
        set => PriceTag.CanPay = value;
    }

    public bool IsUnlocked
    {
        set
        {
            UnlockButton.IsInteractable = !value;
            PurchaseRoot.SetActive(!value);
            PurchasedRoot.SetActive(value);
        }
    }

    protected override void OnBind()
    {
        base.OnBind();
        OnClick(UnlockButton, () => Model.Click.Execute(Model.SkillId.Value));
    }
}
