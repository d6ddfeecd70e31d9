/*
 * Ties campaign levels to promoted heroes. A level leads to an offer id, the offer service turns
 * that into content, and the first hero in the content is the promoted one. CanOffer compares this
 * hero with those the player holds, and TryOffer grants the hero and the skills as temporary
 * content. TryOffer does no check of its own, so CanTryOffer is to be asked first.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class PromoCharactersService(
    IGameStateStorage gameStateStorage,
    ICampaignProgressProvider campaignProgressProvider,
    IPromoCharactersConfiguration promoCharactersConfiguration,
    IOfferService offerService,
    IContentModel contentModel,
    ICharacterProvider characterProvider) : IPromoCharactersService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICampaignProgressProvider _campaignProgressProvider = AssertUtils.NotNull(campaignProgressProvider);
    private readonly PromoCharacters _promoCharacters = new(AssertUtils.NotNull(promoCharactersConfiguration));
    private readonly IOfferService _offerService = AssertUtils.NotNull(offerService);
    private readonly IContentModel _contentModel = AssertUtils.NotNull(contentModel);
    private readonly ICharacterProvider _characterProvider = AssertUtils.NotNull(characterProvider);

    /// <summary>
    /// Read on each use, since the campaign moves on while this service lives.
    /// </summary>
    private int CurrentLevel => _campaignProgressProvider.Get().CurrentLevel;

    public bool HasOffer(int campaignLevel) => _promoCharacters.HasOffer(campaignLevel);
    public OfferId GetOffer(int campaignLevel) => _promoCharacters.GetOfferId(campaignLevel);

    public CharacterId GetOfferCharacter(int campaignLevel) => HeroOf(GetOfferContents(campaignLevel)).CharacterId;

    public bool IsOfferCharacterHidden(int campaignLevel) => _promoCharacters.IsOfferCharacterHidden(campaignLevel);

    public bool CanOffer(int campaignLevel)
    {
        // Must come first, because the hero can only be looked up for a level that has an offer.
        if (!HasOffer(campaignLevel)) return false;
        var hero = GetOfferCharacter(campaignLevel);
        // A hero on trial does not count as owned, so one that was lent can still be sold.
        return !_characterProvider.GetObtained().Any(held => held.Id == hero && !held.IsOnTrial);
    }

    public bool CanTryOffer() => CanOffer(CurrentLevel);

    public void TryOffer()
    {
        // One draw supplies both the hero and the skills; two draws could pair a hero with skills
        // that came with another.
        var contents = GetOfferContents(CurrentLevel);
        var character = HeroOf(contents);
        // The hero comes first: a skill is only lent to a hero that is there.
        IContent[] trial =
        [
            new TemporaryCharacterContent(character.CharacterId, character.Level),
            .. contents.OfType<SkillContent>().Select(skill => new TemporarySkillContent(skill.SkillId, skill.Level)),
        ];
        _gameStateStorage.Change(game => _contentModel.ApplyContent(game, trial));
    }

    /// <summary>
    /// First throws when there is no hero in the content, so a promoted offer has to contain one.
    /// </summary>
    private static CharacterContent HeroOf(IEnumerable<IContent> contents) => contents.OfType<CharacterContent>().First();

    private List<IContent> GetOfferContents(int campaignLevel) =>
        [.. _offerService.GetContent(GetOffer(campaignLevel)).Select(item => item.Content)];
}
