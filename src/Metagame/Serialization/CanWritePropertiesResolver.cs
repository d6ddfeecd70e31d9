using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Arena.Common.Metagame.Serialization;

/// <summary>Reads through private setters too, and leaves out whatever is only computed.</summary>
public sealed class CanWritePropertiesResolver : DefaultContractResolver
{
    /// <summary>Shared, because it keeps what it learnt about each type.</summary>
    public static readonly CanWritePropertiesResolver Instance = new();

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (member is not PropertyInfo info) return property;

        var hasSetter = info.GetSetMethod(nonPublic: true) is not null;
        property.Writable |= hasSetter;
        property.Ignored |= !hasSetter;
        return property;
    }
}
