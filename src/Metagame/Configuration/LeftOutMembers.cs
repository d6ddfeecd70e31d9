using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Arena.Common.Metagame.Configuration;

/// <summary>What an entry leaves out is read as null, whatever its record starts with, and would fail only where it is used.</summary>
internal static class LeftOutMembers
{
    /// <summary>Throws at the first member that nobody can do without.</summary>
    /// <param name="value">A configuration or a part of one.</param>
    /// <param name="path">Where it stands.</param>
    public static void Refuse(object value, string path)
    {
        if (value is string) return;
        if (value is IEnumerable entries)
        {
            var index = 0;
            foreach (var entry in entries)
            {
                var place = $"{path}[{index++}]";
                Refuse(entry ?? throw new ConfigurationException($"{place} is empty"), place);
            }

            return;
        }

        foreach (var member in value.GetType().GetProperties().Where(member => member.CanWrite))
        {
            if (member.GetValue(value) is { } part) Refuse(part, $"{path}.{member.Name}");
            else if (!IsOptional(member)) throw new ConfigurationException($"{path} has no {member.Name}");
        }
    }

    /// <summary>A missing text or id counts as an empty one, such as that of a skill without a film.</summary>
    private static bool IsOptional(PropertyInfo member) =>
        new NullabilityInfoContext().Create(member).ReadState == NullabilityState.Nullable
        || !member.IsDefined(typeof(RequiredMemberAttribute)) && (member.PropertyType == typeof(string) || IsId(member.PropertyType));

    private static bool IsId(Type type) =>
        type.BaseType is { IsGenericType: true } kind && kind.GetGenericTypeDefinition() == typeof(EntityId<>);
}
