/*
 * Answers from the configuration whether a campaign level has a promo hero, which offer sells it
 * and whether the hero is hidden. It keeps no state.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>Which campaign levels promote a hero.</summary>
public sealed class PromoCharacters(IPromoCharactersConfiguration promoCharacterConfiguration)
{
    private readonly IPromoCharactersConfiguration _promoCharacterConfiguration =
        AssertUtils.NotNull(promoCharacterConfiguration);

    public bool HasOffer(int campaignLevel) => _promoCharacterConfiguration.HasOffer(campaignLevel);

    /// <summary>
    /// Throws for a level without an offer, so ask HasOffer first.
    /// </summary>
    public OfferId GetOfferId(int campaignLevel) =>
        HasOffer(campaignLevel)
            ? _promoCharacterConfiguration.GetOfferId(campaignLevel)
            : throw new InvalidOperationException(
                $"Can't get promo character offer for campaign level {campaignLevel}");

    public bool IsOfferCharacterHidden(int campaignLevel) =>
        _promoCharacterConfiguration.IsOfferCharacterHidden(campaignLevel);
}
