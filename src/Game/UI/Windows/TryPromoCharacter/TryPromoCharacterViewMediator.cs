namespace Arena.Game.UI.Windows.TryPromoCharacter;

/// <summary>Lends the promoted hero for the coming level in return for an advertisement. Every way out is Hide.</summary>
public sealed class TryPromoCharacterViewMediator(
    ICharacterService characterService, ICharactersProvider charactersProvider, ICampaignProgressProvider campaignProgress,
    IPromoCharactersService promoCharacters, HeroSprites heroSprites, RewardedButton rewardedButton)
    : WindowMediator<TryPromoCharacterViewModel>
{
    private const string ScreenName = "TryPromoCharacter";

    private CharacterId _offerCharacterId = null!;

    protected override void OnInitialize() => On(ViewModel.WatchAd, () => rewardedButton.Press(ViewModel.WatchAdButton, ScreenName, Lend));

    protected override void OnEnable()
    {
        Show();
        _offerCharacterId = promoCharacters.GetOfferCharacter(campaignProgress.Get().CurrentLevel);
        ViewModel.CurrentCharacterImage.Value = PictureOf(characterService.GetSelected()!.Id);
        ViewModel.PromoCharacterImage.Value = PictureOf(_offerCharacterId);
    }

    protected override void OnDisable() => rewardedButton.Release();

    private Sprite? PictureOf(CharacterId hero) => heroSprites.Get(hero, skin => skin.PromoCharacterSprite);

    private void Lend()
    {
        promoCharacters.TryOffer();
        charactersProvider.TrySelectCharacter(_offerCharacterId);
        Hide();
    }
}
