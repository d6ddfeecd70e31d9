/*
 * Runs the starter pack, an offer limited in time. TryActivate adds it to the saved offer set,
 * with a timer, once the campaign has reached the configured level. From then on IsAvailable holds
 * while the offer is active and not accepted. The offer id comes from the configuration and may be
 * null, which means that there is no starter pack.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class StarterPackOfferService(
    IGameStateStorage gameStateStorage,
    IStarterPackOfferConfiguration starterPackOfferConfiguration,
    IOfferConfiguration offerConfiguration,
    IDateTimeProvider dateTimeProvider) : IStarterPackOfferService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IStarterPackOfferConfiguration _starterPackOfferConfiguration =
        AssertUtils.NotNull(starterPackOfferConfiguration);
    private readonly IOfferConfiguration _offerConfiguration = AssertUtils.NotNull(offerConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    private OfferId? OfferId => _starterPackOfferConfiguration.OfferId;
    private OfferSet Offers => new(_gameStateStorage.Get().OfferSet, _offerConfiguration, _dateTimeProvider);

    public bool IsAvailable()
    {
        // Kept in a local because each read of the property builds a new set.
        var offers = Offers;
        return OfferId is { } offerId && offers.Find(offerId) is { IsActive: true } && !offers.IsAccepted(offerId);
    }

    public Offer Get() => Offers.Get(OfferId ?? throw new InvalidOperationException("There is no starter pack"));

    public void TryActivate()
    {
        var currentLevel = _gameStateStorage.Get().CampaignProgress.CurrentLevel;
        // With AvailableOnLevel at 5, level 4 stops here and level 5 goes on.
        if (currentLevel < _starterPackOfferConfiguration.AvailableOnLevel) return;
        // An offer that is already in the set is left alone, so calling this again does not
        // restart its timer.
        if (OfferId is not { } offerId || Offers.HasOffer(offerId)) return;

        // The time runs from activation, not from when the offer is first shown.
        var timer = new TimerState
        {
            StartTime = _dateTimeProvider.UtcNow,
            Duration = TimeSpan.FromHours(_starterPackOfferConfiguration.AvailableDurationHours),
        };
        var state = new OfferState { Id = offerId, Timer = timer };
        _gameStateStorage.Change(_ => { Offers.Add(new(state, _offerConfiguration, _dateTimeProvider)); });
    }

    public void SetOfferShown() => _gameStateStorage.Change(_ => Get().MarkForciblyShown());
}
