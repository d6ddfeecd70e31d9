/*
 * Wraps a reflected field or property in a getter delegate and an optional setter delegate, so
 * that callers need not know which of the two they hold.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Arena.Game.Skills.Graphs.Members;

/// <summary>A field or a property, read and written alike.</summary>
public sealed class MemberAccessor
{
    private readonly Func<object?, object?> _get;
    private readonly Action<object?, object?>? _set;

    internal MemberAccessor(FieldInfo field)
    {
        (Name, Type, DeclaringType) = (field.Name, field.FieldType, field.DeclaringType!);
        _get = field.GetValue;
        // Readonly and const fields get no setter, so TrySet answers false for them.
        if (!field.IsInitOnly && !field.IsLiteral) _set = field.SetValue;
    }

    internal MemberAccessor(PropertyInfo property)
    {
        (Name, Type, DeclaringType) = (property.Name, property.PropertyType, property.DeclaringType!);
        _get = property.GetValue;
        // GetSetMethod finds only a public setter. An init accessor can be public too, but is
        // marked with IsExternalInit on its return parameter, so such a property counts as
        // read-only here.
        if (property.GetSetMethod() is { } setter && !setter.ReturnParameter.GetRequiredCustomModifiers().Contains(typeof(IsExternalInit)))
            _set = property.SetValue;
    }

    public string Name { get; }

    public Type Type { get; }

    public Type DeclaringType { get; }

    public object? Get(object owner) => _get(owner);

    /// <summary>False for a member that can only be read.</summary>
    public bool TrySet(object owner, object? value)
    {
        // A value of the wrong type makes the reflection call throw; false means only that there
        // is no setter.
        _set?.Invoke(owner, value);
        return _set is not null;
    }
}
