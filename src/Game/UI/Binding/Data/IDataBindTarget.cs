using System.Reflection;
using Arena.Engine.Reactive;

namespace Arena.Game.UI.Binding.Data;

/// <summary>One end of a link that carries values.</summary>
public interface IDataBindTarget
{
    object Owner { get; }
    string MemberName { get; }

    object? GetValue();
    void SetValue(object? value);
}

public sealed class PropertyBindTarget(object owner, string memberName) : IDataBindTarget
{
    private readonly PropertyInfo? _property = owner.GetType().GetProperty(memberName);

    public object Owner => owner;
    public string MemberName => memberName;
    private PropertyInfo Property => _property ?? throw new InvalidOperationException($"Property {memberName} not found");

    public object? GetValue() => Property.GetValue(owner);
    public void SetValue(object? value) => Property.SetValue(owner, value);

    /// <summary>Writes values of one type without boxing them. A property of another type is refused here.</summary>
    public Action<T> GetSetter<T>()
    {
        var setter = Property.SetMethod ?? throw new InvalidOperationException($"Property {memberName} can't be written");
        return setter.CreateDelegate<Action<T>>(owner);
    }
}

public sealed class ReactivePropertyBindTarget<T>(object owner, string memberName, object? member) : IDataBindTarget
{
    public object Owner => owner;
    public string MemberName => memberName;

    public IReactiveProperty<T> ReactiveProperty { get; } =
        member as IReactiveProperty<T> ?? throw new InvalidOperationException($"Reactive property {memberName} not found");

    public object? GetValue() => ReactiveProperty.Value;
    public void SetValue(object? value) => ReactiveProperty.Value = (T)value!;
}
