namespace Arena.Engine.Behaviours;

/// <summary>A value that the tasks of a tree have in common.</summary>
public abstract class TreeVariable
{
    public abstract Type ValueType { get; }
    public abstract object? AnyValue { get; set; }
}

public class TreeVariable<T>(T value) : TreeVariable
{
    public T Value { get; set; } = value;
    public override Type ValueType => typeof(T);

    public override object? AnyValue
    {
        get => Value;
        set => Value = (T)value!;
    }

    public static implicit operator TreeVariable<T>(T value) => new(value);
}
