/*
 * Looks offers up by id, stores new ones and counts acceptances. Every lookup goes through Find,
 * which wraps the stored record in a new Offer, so two lookups give different objects over one
 * record. Accepting leaves the offer in the list and writes only to the log.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>
/// The offers the player was given, and a log of those accepted. Constant offers are always found here without being stored.
/// </summary>
public sealed class OfferSet(
    OfferSetState state, IOfferConfiguration offerConfiguration, IDateTimeProvider dateTimeProvider)
{
    private readonly OfferSetState _state = AssertUtils.NotNull(state);
    private readonly IOfferConfiguration _offerConfiguration = AssertUtils.NotNull(offerConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public Offer? Find(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        // Constant offers are checked first and get a new record on each call, so a mark set on
        // one is not seen by the next lookup.
        if (_offerConfiguration.IsConstant(offerId)) return new(offerId, _offerConfiguration, _dateTimeProvider);
        var offer = _state.Offers.Find(offer => offer.Id == offerId);
        return offer is null ? null : new(offer, _offerConfiguration, _dateTimeProvider);
    }

    public bool HasOffer(OfferId offerId) => Find(offerId) is not null;

    public Offer Get(OfferId offerId) =>
        Find(offerId) ?? throw new InvalidOperationException($"Can't find offer with id {offerId}");

    /// <summary>False when the offer was there already.</summary>
    public bool Add(Offer offer)
    {
        AssertUtils.NotNull(offer);
        if (HasOffer(offer.Id)) return false;
        // The record itself is stored, so the caller's Offer and later lookups share it. A
        // constant offer never gets here, since HasOffer holds for it.
        _state.Offers.Add(offer.State);
        return true;
    }

    public void Accept(OfferId offerId)
    {
        // An unknown id is ignored without an error. Whether the offer is still active plays no
        // part.
        if (!HasOffer(offerId)) return;
        if (!_state.AcceptLog.TryGetValue(offerId, out var entry))
            _state.AcceptLog[offerId] = entry = new();
        entry.Count++;
        entry.LastTimestamp = _dateTimeProvider.UtcNow;
    }

    public bool IsAccepted(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        return _state.AcceptLog.ContainsKey(offerId);
    }
}
