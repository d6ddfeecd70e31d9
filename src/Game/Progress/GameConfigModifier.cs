/*
 * Turns the authored configuration into the one for this run. Modify writes the source as JSON,
 * asks for the patch text, merges it into the parsed tree, reads the result back and puts it
 * through a trial. An exception on the way from merge to trial is logged and leads back to a plain
 * copy of the source. The cloud service has to be initialized before Modify is called, otherwise
 * the patch counts as empty.
 */
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Utils;
using Arena.Game.Services.Remote;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Progress;

public interface IGameConfigModifier
{
    /// <summary>The source itself stays as it is.</summary>
    GameConfig Modify(GameConfig source);
}

/// <summary>
/// Applies a remote merge patch: a piece of the configuration's JSON form that holds only what differs.
/// A list replaces a list as a whole; an object in its place patches the entries that it names by their ids.
/// </summary>
public sealed class GameConfigModifier(
    IDataSerializer dataSerializer, ICloudAppService cloudAppService, IRemoteValues remoteValues, AssetTrial assets, ILogger logger)
    : IGameConfigModifier
{
    public const string GameConfigTransformationKey = "config_transform_GameConfig";
    /// <summary>
    /// Modify compares this as exact text, so "{ }" with a space takes the long way through merge
    /// and trial.
    /// </summary>
    public const string EmptyTransformation = "{}";

    /// <summary>Beyond these a game overflows, takes from the player what it should give, or never ends to draw.</summary>
    private static readonly Dictionary<string, int> LargestNumbers = new(StringComparer.OrdinalIgnoreCase)
    {
        [nameof(Cash.Amount)] = 100_000_000,
        [nameof(SkillComboItemData.Count)] = 20,
        [nameof(CharacterUnlockSequenceItemConfig.CharacterPartsRequired)] = 100_000,
        [nameof(CharacterUnlockSequenceItemConfig.CharacterPartsLevelReward)] = 100_000,
        [nameof(PremiumSubscriptionConfig.CharacterPartsMultiplier)] = 100,
        [nameof(StarterPackOfferConfig.AvailableDurationHours)] = 100_000,
        [nameof(InAppPurchase.PriceUSD)] = 100_000,
        [nameof(RouletteConfig.Speed)] = 100,
    };

    private readonly IDataSerializer _dataSerializer = AssertUtils.NotNull(dataSerializer);
    private readonly ICloudAppService _cloudAppService = AssertUtils.NotNull(cloudAppService);

    public GameConfig Modify(GameConfig source)
    {
        AssertUtils.NotNull(source);
        var transformation = GetTransformation();
        // Stands before the try, so a source that can't be written is reported to the caller. The
        // same text later serves the merge and the fallback.
        var config = _dataSerializer.Serialize(source);
        // Reading the text back makes a separate object, which keeps the result independent of the
        // source even without a patch.
        if (transformation == EmptyTransformation) return _dataSerializer.Deserialize<GameConfig>(config);
        try
        {
            var changed = _dataSerializer.Deserialize<GameConfig>(Transform(config, transformation));
            // An exception from the trial discards the whole patch, not just the part that caused
            // it.
            ConfigurationTrial.Run(changed, source, assets.Questions);
            return changed;
        }
        catch (Exception error)
        {
            logger.Error(
                "An error has occurred while modifying GameConfig. A source GameConfig will be used. "
                + $"Transformation: {transformation} Error: {error.Message}");
            // The text is still the unpatched one, because Transform changes only the tree that it
            // parsed from it.
            return _dataSerializer.Deserialize<GameConfig>(config);
        }
    }

    private string GetTransformation()
    {
        if (!_cloudAppService.IsInitialized)
        {
            logger.Error("The Cloud App is not initialized. An empty transformation will be used.");
            return EmptyTransformation;
        }

        var transformation = remoteValues.GetText(GameConfigTransformationKey);
        // An empty text is taken as a missing patch and logged as an error; a remote value of "{}"
        // gives the same result without that log entry.
        if (transformation.Length > 0) return transformation;
        logger.Error("The Cloud config does not contains transformation for GameConfig. An empty transformation will be used.");
        return EmptyTransformation;
    }

    private static string Transform(string config, string transformation)
    {
        var document = Parse(config);
        var patch = Parse(transformation);
        // Lists are taken over whole, so a null entry in the patch would end up as a null entry of
        // the configuration.
        if (patch.Descendants().FirstOrDefault(token => token is { Type: JTokenType.Null, Parent: JArray }) is { } entry)
            throw new JsonException($"{entry.Path} can't be null.");
        // Looks at the patch and not at the merged document, so authored numbers are not tested.
        // Names match at any depth and in any case: "amount": -1 and "Amount": "150000000" are
        // both refused, the second because the limit is 100,000,000.
        if (patch.Descendants().OfType<JProperty>().FirstOrDefault(IsOutOfRange) is { } number)
            throw new JsonException($"{number.Path} must lie between 0 and {LargestNumbers[number.Name]}.");
        Merge(document, patch);
        return document.ToString(Formatting.None);
    }

    /// <summary>Numbers may be written as texts, and NaN is none.</summary>
    private static bool IsOutOfRange(JProperty number) =>
        LargestNumbers.TryGetValue(number.Name, out var largest)
        && number.Value.Type is JTokenType.Integer or JTokenType.Float or JTokenType.String
        && !((double)number.Value >= 0 && (double)number.Value <= largest);

    /// <summary>
    /// Changes the record in place and goes deeper where both sides hold an object. The record
    /// {"A":{"X":1,"Y":2}} with the patch {"a":{"x":5}} becomes {"A":{"X":5,"Y":2}}: names are
    /// matched without regard to case, and the record's spelling stays. A name that the record
    /// lacks is added as the patch spells it.
    /// </summary>
    private static void Merge(JObject record, JObject patch)
    {
        foreach (var (name, value) in patch)
        {
            var member = record.Property(name, StringComparison.OrdinalIgnoreCase);
            // Null over an object or a list fails the patch. Over a plain value it is stored as
            // null; it does not remove the name.
            if (member?.Value is JContainer && value!.Type == JTokenType.Null) throw new JsonException($"{value.Path} can't be null.");
            if (member?.Value is JObject inner && value is JObject innerPatch) Merge(inner, innerPatch);
            else if (member?.Value is JArray list && value is JObject entries) MergeById(list, entries);
            else record[member?.Name ?? name] = value;
        }
    }

    /// <summary>
    /// The list [{"Id":"a","N":1},{"Id":"b","N":2}] with the patch {"b":{"N":5}} changes only its
    /// second entry. Ids are compared as text and with regard to case, so a numeric id 7 is named
    /// "7". An unknown id throws, which means that entries can't be added this way.
    /// </summary>
    private static void MergeById(JArray list, JObject entries)
    {
        foreach (var (id, value) in entries)
        {
            var entry = list.OfType<JObject>().FirstOrDefault(item => $"{item.GetValue("Id", StringComparison.OrdinalIgnoreCase)}" == id);
            if (entry is null || value is not JObject patch)
                throw new JsonException($"{value!.Path} does not patch an entry of its list.");
            Merge(entry, patch);
        }
    }

    private static JObject Parse(string json) => JsonNodeUtility.Parse(json) as JObject ?? throw new JsonException("It is not an object.");
}
