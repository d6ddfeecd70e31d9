namespace Arena.Engine.Behaviours;

/// <summary>A value that the tasks of a tree have in common.</summary>
public abstract class SharedVariable
{
    public abstract Type ValueType { get; }
    public abstract object? AnyValue { get; set; }
}

public sealed class SharedVariable<T>(T value) : SharedVariable
{
    public T Value { get; set; } = value;
    public override Type ValueType => typeof(T);

    public override object? AnyValue
    {
        get => Value;
        set => Value = (T)value!;
    }

    public static implicit operator SharedVariable<T>(T value) => new(value);
}
