namespace Arena.Engine.Composition;

/// <summary>Asks for the binding that was made with this key.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class KeyAttribute(object key) : Attribute
{
    public object Key { get; } = key;
}
