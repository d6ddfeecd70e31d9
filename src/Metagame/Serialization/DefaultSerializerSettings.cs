/*
 * Fixes the Json.NET options that saved games and configuration share, all of them in the
 * constructor. The binder swaps type names for short ones, and the converters turn ids and
 * reactive numbers into plain values.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Arena.Common.Metagame.Serialization;

/// <summary>
/// Decides the text of saved games and of the configuration. Any change here can make older saves unreadable.
/// </summary>
public sealed class DefaultSerializerSettings : JsonSerializerSettings
{
    public DefaultSerializerSettings()
    {
        // A type name is written only where the actual type differs from the declared one, so
        // contents behind an interface keep their kind.
        TypeNameHandling = TypeNameHandling.Auto;
        PreserveReferencesHandling = PreserveReferencesHandling.None;
        NullValueHandling = NullValueHandling.Ignore;
        DefaultValueHandling = DefaultValueHandling.Populate;
        // Collections are built anew on reading; otherwise items read would be appended to those a
        // constructor had already put there.
        ObjectCreationHandling = ObjectCreationHandling.Replace;
        ContractResolver = CanWritePropertiesResolver.Instance;
        ConstructorHandling = ConstructorHandling.AllowNonPublicDefaultConstructor;
        // The {0} takes the short name.
        SerializationBinder = new TypeNameSerializationBinder("Arena.Common.Metagame.Core.{0}, Arena.Common.Metagame");
        Converters =
        [
            new EntityIdConverter<InAppPurchaseId>(text => new(text)),
            new EntityIdConverter<ContentPackId>(text => new(text)),
            new EntityIdConverter<ChestId>(text => new(text)),
            new EntityIdConverter<OfferId>(text => new(text)),
            new EntityIdConverter<CharacterId>(text => new(text)),
            new EntityIdConverter<SkillId>(text => new(text)),
            new EntityIdConverter<UnitId>(text => new(text)),
            new EntityIdConverter<SpriteAssetId>(text => new(text)),
            new EntityIdConverter<VideoClipAssetId>(text => new(text)),
            new EntityIdConverter<CharacterSkinId>(text => new(text)),
            new IntReactivePropertyConverter(),
            new VersionConverter(),
        ];
    }
}
