/*
 * Copies the options of a fresh DefaultSerializerSettings into settings that were created
 * elsewhere, one by one.
 */
using Newtonsoft.Json;

namespace Arena.Common.Metagame.Serialization;

public static class JsonSerializerSettingsExtensions
{
    /// <summary>Makes other settings read and write like the saved game. Their type-name binder stays their own.</summary>
    public static void UpdateWithDefault(this JsonSerializerSettings settings)
    {
        var source = new DefaultSerializerSettings();
        settings.TypeNameHandling = source.TypeNameHandling;
        settings.PreserveReferencesHandling = source.PreserveReferencesHandling;
        settings.NullValueHandling = source.NullValueHandling;
        settings.DefaultValueHandling = source.DefaultValueHandling;
        settings.ObjectCreationHandling = source.ObjectCreationHandling;
        settings.ContractResolver = source.ContractResolver;
        settings.ConstructorHandling = source.ConstructorHandling;
        // Converters are appended, and Json.NET takes the first one that fits, so those already in
        // the settings win. A second call would append the whole list again.
        foreach (var converter in source.Converters) settings.Converters.Add(converter);
    }
}
