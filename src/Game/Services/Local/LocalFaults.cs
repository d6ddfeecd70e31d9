using Arena.Game.Services.Remote;

namespace Arena.Game.Services.Local;

/// <summary>The local services never fail by themselves. Tests make them fail here.</summary>
public sealed class LocalFaults : IReachability
{
    public bool IsReachable { get; set; } = true;
    public DependencyStatus CloudStatus { get; set; } = DependencyStatus.Available;
    public bool FailsToLoadAds { get; set; }
    public bool FailsToDisplayAds { get; set; }
    public bool ReportsRewardsTwice { get; set; }
    public bool RefusesPurchases { get; set; }
    public bool FailsReviews { get; set; }
}
