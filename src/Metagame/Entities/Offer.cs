/*
 * Joins a saved offer record with its configured price and content, and with a timer that runs on
 * the record's own timer state. Price and content are looked up by id on each read, so they follow
 * the configuration and not the save.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>A content pack on sale, for a while or always.</summary>
public sealed class Offer : IHasState<OfferState>
{
    /// <summary>
    /// About a hundred years. A constant offer thus needs no special case in IsActive or
    /// RemainingTime.
    /// </summary>
    private static readonly TimeSpan Always = TimeSpan.FromDays(36500);

    private readonly IOfferConfiguration _offerConfiguration;
    private readonly ITimer _timer;

    public Offer(OfferState state, IOfferConfiguration offerConfiguration, IDateTimeProvider dateTimeProvider)
    {
        State = AssertUtils.NotNull(state);
        _offerConfiguration = AssertUtils.NotNull(offerConfiguration);
        _timer = new Timer(state.Timer, dateTimeProvider);
    }

    /// <summary>A constant offer. It is saved nowhere.</summary>
    public Offer(OfferId id, IOfferConfiguration offerConfiguration, IDateTimeProvider dateTimeProvider)
        : this(new OfferState { Id = id }, offerConfiguration, dateTimeProvider) => _timer.Start(Always);

    public OfferState State { get; }
    public OfferId Id => State.Id;
    public IPrice Price => _offerConfiguration.GetPrice(Id);
    public ContentPackId ContentPackId => _offerConfiguration.GetContentPack(Id);
    /// <summary>
    /// Before its timer starts, an offer is neither active nor expired, so IsExpired is not the
    /// opposite of this.
    /// </summary>
    public bool IsActive => _timer.IsStarted && !_timer.IsExpired;
    public bool IsExpired => _timer.IsExpired;
    public TimeSpan RemainingTime => _timer.RemainingTime;

    /// <summary>It was already put in front of the player unasked.</summary>
    public bool IsForciblyShown => State.IsForciblyShown;

    public void MarkForciblyShown() => State.IsForciblyShown = true;
}
