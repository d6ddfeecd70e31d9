using System.Reflection;

namespace Arena.Game.UI.Binding.Data;

public sealed class PropertyBindTarget(object? owner, string memberName) : IDataBindTarget
{
    public object Owner => owner ?? throw new InvalidOperationException($"Owner for property {memberName} is null");
    public string MemberName => memberName;

    private PropertyInfo Property =>
        field ??= Owner.GetType().GetProperty(memberName) ?? throw new InvalidOperationException($"Property {memberName} not found");

    public object? GetValue() => Property.GetValue(owner);
    public void SetValue(object? value) => Property.SetValue(owner, value);

    /// <summary>Writes values of one type without boxing them. A property of another type is refused here.</summary>
    public Action<T> GetSetter<T>()
    {
        var setter = Property.SetMethod ?? throw new InvalidOperationException($"Property {memberName} can't be written");
        return setter.CreateDelegate<Action<T>>(owner);
    }
}
