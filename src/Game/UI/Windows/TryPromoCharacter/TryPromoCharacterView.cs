using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.TryPromoCharacter;

public sealed class TryPromoCharacterView : PopupViewBase<TryPromoCharacterViewModel>
{
    public required Image CurrentCharacter { get; init; }
    public required Image PromoCharacter { get; init; }
    public required Button SkipButton { get; init; }
    public required Button TryButton { get; init; }
    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public Sprite? CurrentCharacterImage
    {
        set => CurrentCharacter.Sprite = value;
    }

    public Sprite? PromoCharacterImage
    {
        set => PromoCharacter.Sprite = value;
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        OnClick(TryButton, Model.WatchAd);
        OnClick(SkipButton, Close);
    }
}
