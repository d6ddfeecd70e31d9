/*
 * Turns what happens in the game into events for two outside services, cloud analytics and
 * attribution. Most reports build a dictionary and end in SendEvent, which fills in the provider's
 * default parameters and passes the event to ICloudAnalyticService; attribution reports go
 * straight to IAttributionService. Purchases go to both, in a form that depends on the product
 * type. Initialize has to run before the events carry real defaults, because until then a
 * MockAnalyticProvider answers for the level, the characters and the defaults.
 */
using System.Globalization;
using Arena.Game.Services.Remote;
using Arena.Game.Services.Store;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Reporting;

public sealed class Analytics(
    IInventoryService inventoryService,
    IInAppPurchaseStatsProvider purchaseStats,
    IInternalStatsProvider internalStats,
    ICloudAnalyticService cloudAnalytics,
    IAttributionEventsConfiguration tokens,
    IAnalyticsBackend backend,
    IAttributionService attribution,
    IFrameRateMonitor frameRate,
    World world,
    IAnalyticProvider? analyticProvider = null) : IAnalytics, IInitializable
{
    /// <summary>
    /// Inclusive: steps on level 3 are still reported, those on level 4 are not.
    /// </summary>
    private const int LastFunnelLevel = 3;

    public IAnalyticProvider BaseAnalyticProvider { get; set; } = new MockAnalyticProvider();

    public void Initialize() => BaseAnalyticProvider = analyticProvider ?? new MockAnalyticProvider();

    public void SendEvent(string eventId, Dictionary<string, object?>? args = null)
    {
        // The defaults are written into the caller's own dictionary, so pass a new one for each
        // event: a reused one would keep the old defaults, as TryAdd doesn't replace them.
        args ??= [];
        // Guarded apart from the sending, so that an event whose defaults can't be read still goes
        // out with its own arguments.
        Guard(() =>
        {
            // A key the event has set wins: ResourceMovement brings its own CurrentLevel, so the
            // default one is skipped.
            foreach (var (name, value) in BaseAnalyticProvider.GetDefaultStatistic()) args.TryAdd(name, value);
        });
        Guard(() => cloudAnalytics.SendEvent(eventId, args));
    }

    /// <summary>
    /// Gets no default parameters and doesn't wait for the cloud to be up. Null values arrive as
    /// empty text.
    /// </summary>
    public void AttributionEvent(string eventToken, Dictionary<string, object?>? args = null) =>
        attribution.TrackEvent(new(eventToken) { CallbackParameters = CloudAnalyticService.ToTexts(args ?? []) });

    public void ControlGroupEvent() => AttributionEvent(tokens.ControlGroupEventToken);
    public void ExperimentGroupAEvent() => AttributionEvent(tokens.ExperimentGroupAEventToken);
    public void ExperimentGroupBEvent() => AttributionEvent(tokens.ExperimentGroupBEventToken);

    /// <summary>
    /// Only the attribution event carries the level passed in.
    /// </summary>
    public void LoyalPass(int level)
    {
        SendEvent("LoyalPass");
        AttributionEvent(tokens.LoyalPassEventToken, new() { ["Level"] = level });
    }

    public void SendInAppEvent(StoreProduct product)
    {
        // Without a price nothing is reported. A receipt that can't be decoded throws later, in
        // the second report, when the cloud report has already been made.
        var price = product.Price ?? throw new ArgumentException($"The product {product.Id} has no price.", nameof(product));
        CloudInAppEvent(price, product);
        AttributionInAppEvent(price, product);
    }

    public void InAppPurchase(InAppProductId productId, float cost)
    {
        // The purchase is recorded before GetCount is read, so the count is meant to include it.
        // Rounding removes the noise of the float: 4.99f widens to about 4.98999977 and is
        // recorded as 4.99.
        purchaseStats.MakePurchase(Math.Round(cost, 2));
        SendEvent("InAppPurchase", new() { ["Id"] = productId.ToString(), ["Price"] = cost, ["Count"] = purchaseStats.GetCount() });
    }

    /// <summary>
    /// The sign tells the direction: collecting 50 reports 50, spending 50 reports -50.
    /// </summary>
    public void CollectResource(IResource resource, string movementType) => ResourceMovement(resource, resource.Amount, movementType);
    public void SpendResource(IResource resource, string movementType) => ResourceMovement(resource, -resource.Amount, movementType);

    /// <summary>
    /// Without a characters provider the count is null, which is sent as empty text and not as 0.
    /// </summary>
    public void CharacterUnlock(string characterId, string? unlockSequenceId) => SendEvent("CharacterUnlock", new()
    {
        ["CharacterName"] = characterId,
        ["CurrentLevel"] = BaseAnalyticProvider.CurrentLevelNumber,
        ["UnlockedCharactersCount"] = BaseAnalyticProvider.CharactersProvider?.AllCharacters.Count(character => character.IsObtained),
        ["SequenceId"] = unlockSequenceId,
    });

    public void Funnel(InternalStats step)
    {
        // Without a saved game the level is 0, which passes the limit, so steps before the first
        // save count too.
        var level = BaseAnalyticProvider.CurrentLevelNumber;
        if (level > LastFunnelLevel) return;
        // Counted first, so that the number in the event includes this step. The counter is kept
        // by step and not by level: if Play was counted once on level 1 and comes again on level
        // 2, the action reads "2_2_Play".
        internalStats.IncrementStatValue(step.ToString());
        SendEvent("StartFunnel", new() { ["Action"] = $"{level}_{internalStats.GetStatValue(step.ToString())}_{step}" });
    }

    public void LevelPlay(string action, Dictionary<string, object?>? args)
    {
        if (args is not null)
        {
            // With no character selected both values are null, but their keys are still sent.
            var selected = BaseAnalyticProvider.CharactersProvider?.SelectedCharacter;
            args["Action"] = action;
            args["SelectedCharacter"] = selected?.Id.ToString();
            args["SelectedCharacterLevel"] = selected?.CurrentLevel.Value;
        }

        SendEvent("LevelPlay", args);
    }

    /// <summary>
    /// The fraction is dropped before rounding to tens: 59.94 becomes 59 and then 60, while 45.7
    /// becomes 45 and then 40, because 4.5 rounds to the even 4.
    /// </summary>
    public void FpsTrack(string screen) => SendEvent("FPSTrack", new()
    {
        ["Average"] = $"{RoundFPS((int)frameRate.Average)}",
        ["Min"] = $"{RoundFPS((int)frameRate.Min)}",
        ["Max"] = $"{RoundFPS((int)frameRate.Max)}",
        ["Screen"] = screen,
    });

    /// <summary>
    /// Seconds of the world's clock as whole milliseconds: 2.5 becomes 2500.
    /// </summary>
    public void GameLoaded() => SendEvent("GameLoaded", new() { ["Duration"] = (int)Math.Round(world.Clock.RealTime * 1000) });

    /// <summary>To tens, halves to even.</summary>
    public static int RoundFPS(int fps) => (int)Math.Round(fps / 10.0) * 10;

    /// <summary>Null for no entries.</summary>
    public static string? DictionaryToJson(Dictionary<string, object?>? dictionary) => dictionary is { Count: > 0 }
        ? JsonNodeUtility.ToCompactText(JObject.FromObject(CloudAnalyticService.ToTexts(dictionary)))
        : null;

    /// <summary>
    /// The total is read when the event is built, so it includes the movement only if the caller
    /// changed the inventory beforehand.
    /// </summary>
    private void ResourceMovement(IResource resource, int amount, string movementType) => SendEvent("ResourceMovement", new()
    {
        ["ResourceType"] = resource.ToResourceId(world.Logger).Id,
        ["Amount"] = amount,
        ["TotalAmount"] = inventoryService.GetResourceAmount(resource),
        ["CurrentLevel"] = BaseAnalyticProvider.CurrentLevelNumber,
        ["MovementReason"] = movementType,
    });

    /// <summary>Reported twice: bare, as the service's own reports expect it, and with the default parameters.</summary>
    private void CloudInAppEvent(StorePrice price, StoreProduct product)
    {
        var names = backend.PurchaseEvent;
        Dictionary<string, object?> args = new() { [names.Price] = (double)price.Amount, [names.Currency] = price.IsoCurrencyCode };
        // This call goes around ICloudAnalyticService, so it has to check for itself that the
        // cloud is up.
        if (cloudAnalytics.IsInitialized) backend.LogEvent(names.Event, CloudAnalyticService.ToTexts(args));
        SendEvent(names.Event, new(args) { ["iapName"] = product.StoreSpecificId });
    }

    private void AttributionInAppEvent(StorePrice price, StoreProduct product)
    {
        // Other products need only revenue and transaction, so their receipt is never parsed.
        if (product.Type != InAppPurchaseType.Subscription)
        {
            attribution.TrackEvent(new(tokens.InAppPurchaseEventToken)
            {
                Revenue = (double)price.Amount,
                Currency = price.IsoCurrencyCode,
                TransactionId = product.TransactionId,
            });
            return;
        }

        // The receipt is JSON within JSON: its Payload is a text that holds "json" and
        // "signature", and "json" is again a text, with the order inside. Each layer has to be
        // parsed before the next can be read.
        var payload = JsonNodeUtility.Parse(Member(JsonNodeUtility.Parse(product.Receipt), "Payload"));
        var order = JsonNodeUtility.Parse(Member(payload, "json"));
        // The price goes out in millionths, as digits only: 4.99 becomes "4990000". Anything below
        // a millionth is cut off.
        attribution.TrackSubscription(new(
            ((long)(price.Amount * 1_000_000)).ToString(CultureInfo.InvariantCulture), price.IsoCurrencyCode, product.StoreSpecificId,
            Member(order, "orderId"), Member(payload, "signature"), Member(order, "purchaseToken"), Member(order, "purchaseTime")));
    }

    /// <summary>
    /// A missing member throws with its name, so no subscription is reported with a blank field.
    /// </summary>
    private static string Member(JToken node, string name) =>
        JsonNodeUtility.ToText(node[name] ?? throw new FormatException($"The receipt has no member '{name}'."));

    /// <summary>
    /// Logs a failure and carries on, which lets the steps of SendEvent fail independently.
    /// </summary>
    private void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            CloudAnalyticService.LogSendError(world.Logger, error);
        }
    }
}
