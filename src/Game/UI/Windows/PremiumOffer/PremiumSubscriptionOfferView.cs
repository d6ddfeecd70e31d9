using Arena.Engine.Interface.Controls;
using Arena.Engine.Platform;
using Arena.Game.Foundation.Localization;
using Arena.Game.Services.Links;
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.PremiumOffer;

public sealed class PremiumSubscriptionOfferView : PopupViewBase<PremiumSubscriptionOfferViewModel>
{
    private IPlatform _platform = null!;

    public required Button CloseButton { get; init; }
    public required Button RestoreButton { get; init; }
    public required Button SubscribeButton { get; init; }
    public required Button PrivacyPolicyButton { get; init; }
    public required Button TermOfUseButton { get; init; }
    public required Transform CharacterAnimation { get; init; }
    public required AmountLine DailyCashLine { get; init; }
    public required AmountLine BonusHeroUnlockLine { get; init; }
    public required AmountLine WelcomeCashLine { get; init; }
    public required LocalizedTextMeshController TryText { get; init; }

    public int HeroUnlockMultiplier
    {
        set => BonusHeroUnlockLine.Amount = value;
    }

    public int DailyCashAmount
    {
        set => DailyCashLine.Amount = value;
    }

    public int WelcomeCashAmount
    {
        set => WelcomeCashLine.Amount = value;
    }

    public string SubscriptionPrice
    {
        set => TryText.SetParameter(value);
    }

    public string PrivacyPolicyUrl
    {
        set => PrivacyPolicyButton.Object.SetActive(ServiceUtils.IsWebAddress(value));
    }

    public string TermOfUseUrl
    {
        set => TermOfUseButton.Object.SetActive(ServiceUtils.IsWebAddress(value));
    }

    public void Construct(IPlatform platform) => _platform = platform;

    /// <summary>On a window that is taller than the design, the character grows with it.</summary>
    protected override void OnCreated()
    {
        if (Object.GetInParents<InterfaceCanvas>() is { } canvas)
            CharacterAnimation.LocalScale = new(Math.Max(1, canvas.Size.Y / canvas.ReferenceSize.Y));
    }

    protected override void OnBind()
    {
        OnClick(CloseButton, Model.Close);
        OnClick(RestoreButton, Model.RestoreTransactions);
        OnClick(SubscribeButton, Model.Subscribe);
        OnClick(PrivacyPolicyButton, () => _platform.OpenUrl(Model.PrivacyPolicyUrl.Value));
        OnClick(TermOfUseButton, () => _platform.OpenUrl(Model.TermOfUseUrl.Value));
    }
}
