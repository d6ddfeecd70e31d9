using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.PromoCharacterOffer;

/// <summary>Sells the hero whom the level just won has promoted, with some of his skills.</summary>
public sealed class PromoCharacterOfferViewMediator(
    IPromoCharactersService promoCharacters, ICampaignProgressProvider campaignProgress, ISkillConfiguration skillConfiguration,
    HeroSprites heroSprites, SkillPreviews previews, StoreOffers store, IAnalytics analytics, ILogger logger)
    : OfferViewMediator<PromoCharacterOfferViewModel>("Promo Character Offer", store, analytics, logger)
{
    private int LevelsCompleted => campaignProgress.Get().LevelsCompleted;

    protected override OfferId? FindOffer() => promoCharacters.CanOffer(LevelsCompleted) ? promoCharacters.GetOffer(LevelsCompleted) : null;

    protected override void Fill(OfferId offerId)
    {
        var hero = promoCharacters.GetOfferCharacter(LevelsCompleted);
        var skills = Store.ContentOf<SkillContent>(offerId).Select(content => content.SkillId).ToList();
        ViewModel.Header.Value = $"{offerId}";
        ViewModel.HeroName.Value = $"Hero.{hero}";
        ViewModel.HeroSprite.Value = heroSprites.Get(hero, skin => skin.PromoCharacterSprite);
        ViewModel.Skills.Clear();
        foreach (var skill in skills)
        {
            var preview = new SkillPreviewViewModel();
            previews.Fill(preview, skill, SkillIconViewModel.SkillUpgradeState.MaxLevel);
            ViewModel.Skills.Add(preview);
        }

        ViewModel.SkillsPrice.Value = skills.Sum(CashPriceOf);
        ViewModel.ShowContent.Execute();
    }

    private int CashPriceOf(SkillId skill) =>
        (skillConfiguration.GetLevelUpPrice(skill, 0) as ResourcePrice)?.FindResource<Cash>()?.Amount ?? 0;
}
