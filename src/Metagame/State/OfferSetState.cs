namespace Arena.Common.Metagame.State;

public sealed class OfferSetState
{
    public List<OfferState> Offers { get; set; } = [];
    public Dictionary<OfferId, LogEntry> AcceptLog { get; set; } = [];

    /// <summary>How often an offer was accepted, and when last.</summary>
    public sealed class LogEntry
    {
        public int Count { get; set; }
        public DateTime LastTimestamp { get; set; }
    }
}

public sealed class OfferState
{
    public required OfferId Id { get; set; }
    public TimerState Timer { get; set; } = new();

    /// <summary>The offer was already put in front of the player unasked.</summary>
    public bool IsForciblyShown { get; set; }
}

/// <summary>How games older than 0.3.0 kept the starter pack, which is an ordinary offer now.</summary>
public sealed class StarterPackOfferState
{
    public bool IsAvailable { get; set; }
    public bool IsShowedOnce { get; set; }
    public TimerState ExpireDate { get; set; } = new();
}
