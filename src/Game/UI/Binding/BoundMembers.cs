using System.Collections.Concurrent;
using System.Reflection;

namespace Arena.Game.UI.Binding;

/// <summary>The marked members of a type of view models, looked up once: values before commands.</summary>
internal sealed class BoundMembers
{
    private static readonly ConcurrentDictionary<Type, BoundMembers> Known = new();

    private BoundMembers(object model)
    {
        Properties =
        [
            .. ReflectionUtility.GetAttributeProperties(model, typeof(DataBindingAttribute)),
            .. ReflectionUtility.GetAttributeProperties(model, typeof(CommandBindingAttribute)),
        ];
        Fields =
        [
            .. ReflectionUtility.GetAttributeFields(model, typeof(DataBindingAttribute)),
            .. ReflectionUtility.GetAttributeFields(model, typeof(CommandBindingAttribute)),
        ];
    }

    public PropertyInfo[] Properties { get; }
    public FieldInfo[] Fields { get; }

    public static BoundMembers Of(object model) => Known.GetOrAdd(model.GetType(), static (_, model) => new(model), model);
}
