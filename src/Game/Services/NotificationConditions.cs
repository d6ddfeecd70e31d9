using Arena.Engine.Loop;

namespace Arena.Game.Services;

/// <summary>Conditions that authored notifications can name.</summary>
public sealed class NotificationConditions(Clock clock) : AuthoredAsset
{
    public bool AlwaysTrue() => true;

    /// <summary>The game has no missions.</summary>
    public bool MissionsEnabled() => false;

    public DateTime MissionsAvailableTime() => clock.Now;
}
