using System.Globalization;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Progress;

public interface IDeviceIdProvider
{
    string Get();
}

public interface IDeviceSettingsProvider
{
    /// <summary>Made once for an installation. The saved game is found by it.</summary>
    string GetDeviceId();

    ApplicationStoreName GetApplicationStore();

    /// <summary>"US" when the system names no country.</summary>
    string GetDeviceLocaleCountryCode();
}

public sealed class DeviceSettingsProvider(IEncryptedPreferences preferences, ILogger logger) : IDeviceSettingsProvider, IDeviceIdProvider
{
    private const string DeviceIdKey = "DeviceId";
    private const string DefaultCountry = "US";

    public string GetDeviceId()
    {
        var id = preferences.GetText(DeviceIdKey);
        if (id.Length > 0) return id;

        logger.Info("Player prefs and storage are empty. This is a new installation. Generate device identity and store it.");
        id = Guid.NewGuid().ToString();
        preferences.SetText(DeviceIdKey, id);
        return id;
    }

    string IDeviceIdProvider.Get() => GetDeviceId();

    public ApplicationStoreName GetApplicationStore() =>
        OperatingSystem.IsIOS() ? ApplicationStoreName.Apple : ApplicationStoreName.Google;

    public string GetDeviceLocaleCountryCode()
    {
        // The program makes the culture for numbers invariant; this one stays the system's.
        var culture = CultureInfo.CurrentUICulture;
        return culture.IsNeutralCulture || culture.Name.Length == 0 ? DefaultCountry : new RegionInfo(culture.Name).TwoLetterISORegionName;
    }
}
