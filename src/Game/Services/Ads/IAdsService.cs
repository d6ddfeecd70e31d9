namespace Arena.Game.Services.Ads;

/// <summary>Advertisements under the game's own rules.</summary>
public interface IAdsService : IAdsProvider
{
    bool IsInterstitialDisabled { get; }
}
