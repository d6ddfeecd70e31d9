using Arena.Game.Services.Store;

namespace Arena.Game.Services.Reporting;

/// <summary>
/// Reports how the game is played. These events need services or state; those made of their arguments alone are in
/// <see cref="AnalyticsEvents"/>.
/// </summary>
public interface IAnalytics
{
    /// <summary>Adds the default parameters, where the event does not set them itself. Never throws.</summary>
    void SendEvent(string eventId, Dictionary<string, object?>? args = null);

    void AttributionEvent(string eventToken, Dictionary<string, object?>? args = null);
    void ControlGroupEvent();
    void ExperimentGroupAEvent();
    void ExperimentGroupBEvent();
    void LoyalPass(int level);

    /// <summary>Throws when the receipt of a subscription can't be decoded.</summary>
    void SendInAppEvent(StoreProduct product);

    /// <summary>Also counts the purchase in the saved game.</summary>
    void InAppPurchase(InAppProductId productId, float cost);

    void CollectResource(IResource resource, string movementType);
    void SpendResource(IResource resource, string movementType);
    void CharacterUnlock(string characterId, string? unlockSequenceId);

    /// <summary>Counts and reports a step, during the first three levels only.</summary>
    void Funnel(InternalStats step);

    void LevelPlay(string action, Dictionary<string, object?>? args);
    void FpsTrack(string screen);
    void GameLoaded();
}
