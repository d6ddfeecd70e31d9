/*
 * Holds a typed graph variable that either keeps its own value or forwards to a linked variable.
 * Reads and writes go through Value, which follows the link, while Reset and both clone methods
 * work on the own value only.
 */
namespace Arena.Game.Skills.Graphs.Variables;

public abstract class GenericSharedVariable<T>(T? ownValue) : SharedVariable
{
    private T? _value = ownValue;
    private SharedVariable? _link;

    public T? Value
    {
        get => _link switch
        {
            null => _value,
            GenericSharedVariable<T> typed => typed.Value,
            _ => (T?)_link.GetValue(),
        };
        set
        {
            if (_link is null) _value = value;
            else if (_link is GenericSharedVariable<T> typed) typed.Value = value;
            else _link.SetValue(value);
        }
    }

    /// <summary>For nodes that can't do without a value.</summary>
    public T Required => Value ?? throw new InvalidOperationException($"The {typeof(T).Name} variable '{Name}' is empty.");

    public override Type ValueType => typeof(T);

    public static implicit operator T?(GenericSharedVariable<T> variable) => variable.Value;

    public override object? GetValue() => Value;

    /// <summary>
    /// A boxed value must match T exactly: a boxed int does not unbox to float, and null throws for
    /// a plain value type.
    /// </summary>
    public override void SetValue(object? value) => Value = (T?)value;

    public override void Reset() => _value = default;

    public override void Link(SharedVariable? variable)
    {
        // Null, a link to itself and a variable that is not shared are ignored; an earlier link
        // then stays.
        if (variable is not null && IsShared && variable != this) _link = variable;
    }

    public override SharedVariable Clone() => CloneWith(_value);

    public override SharedVariable DeepClone() => CloneWith(typeof(T).IsValueType ? _value : (T?)CopyOf(_value));

    public override string ToString() => Value?.ToString() ?? "(null)";

    private static object? CopyOf(object? value)
    {
        if (value is DamageObject damage) return new DamageObject(damage);
        if (value is not IList list) return value;
        // A list that is not an array needs a public constructor that accepts the old list.
        var copy = value is Array array ? (IList)array.Clone() : (IList)Activator.CreateInstance(value.GetType(), value)!;
        // Two damages in a list become two new damages in a new list, but units stay the same
        // objects.
        for (var i = 0; i < list.Count; i++) copy[i] = CopyOf(list[i]);
        return copy;
    }

    private GenericSharedVariable<T> CloneWith(T? value)
    {
        var clone = (GenericSharedVariable<T>)MemberwiseClone();
        (clone._value, clone._link) = (value, null);
        return clone;
    }
}
