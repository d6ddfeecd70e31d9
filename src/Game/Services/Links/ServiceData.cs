using Arena.Game.Services.Remote;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Links;

/// <summary>Addresses and identifiers of a publisher. A link without an address is not shown.</summary>
public sealed class ServiceData : AuthoredAsset, ICloudSettings
{
    public string PrivacyUrl = "";
    public string TermsUrl = "";
    public bool EnableGDPRScreen = true;
    public string CountriesWithGDPR = "AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE GB";
    public string InstaUrl = "";
    public string AffiliateToken = "";
    public string AppleId = "";
    public string LeaderboardId = "";

    public JToken Node
    {
        get => AbstractCloudSettings.GetSettingsNode(this);
        set => AbstractCloudSettings.SetSettingsNode(this, value);
    }

    public void ParseData(string data, ILogger logger)
    {
        try
        {
            Node = JsonNodeUtility.Parse(data);
        }
        catch (Exception)
        {
            logger.Warning($"Error while parse remote data in {GetType().FullName}");
        }
    }

    public string GetSettings(ILogger logger)
    {
        // The settings hold a token, which does not belong in a log.
        logger.Warning(nameof(ServiceData));
        return JsonNodeUtility.ToCompactText(Node);
    }
}
