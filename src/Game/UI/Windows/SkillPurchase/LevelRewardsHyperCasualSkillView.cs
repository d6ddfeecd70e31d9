using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.SkillPurchase;

/// <summary>The card of a skill that can be bought after a level.</summary>
public sealed class LevelRewardsHyperCasualSkillView : ComponentViewBase<LevelRewardsHyperCasualSkillViewModel>
{
    public required SkillIconView SkillIconView { get; init; }
    public required LocalizedTextMeshController Name { get; init; }
    public required FilmPreview Film { get; init; }
    public required Transform CombosParent { get; init; }
    public required Button UnlockButton { get; init; }
    public required PriceTag PriceTag { get; init; }
    public required SceneObject PurchaseRoot { get; init; }
    public required SceneObject PurchasedRoot { get; init; }

    public string SkillName
    {
        set => Name.SetKey(value);
    }

    public int Price
    {
        set => PriceTag.Price = value;
    }

    public bool CanPay
    {
        set => PriceTag.CanPay = value;
    }

    public Sprite? SkillPreviewImage
    {
        set => Film.Still = value;
    }

    public VideoClip? SkillPreviewVideoClip
    {
        set => Film.Clip = value;
    }

    public PictureTarget? RenderTexture
    {
        set => Film.Target = value;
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
        SkillIconView.Bind(Model.SkillIconViewModel);
        ShowEach(Model.ComboViewModels, CombosParent);
        OnClick(UnlockButton, () => Model.Click.Execute(Model.SkillId.Value));
    }
}
