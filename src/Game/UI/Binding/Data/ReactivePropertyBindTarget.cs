namespace Arena.Game.UI.Binding.Data;

public sealed class ReactivePropertyBindTarget<T>(object owner, string memberName, object? member) : IDataBindTarget
{
    public object Owner => owner;
    public string MemberName => memberName;

    public IReactiveProperty<T> ReactiveProperty { get; } =
        member as IReactiveProperty<T> ?? throw new InvalidOperationException($"Reactive property {memberName} not found");

    public object? GetValue() => ReactiveProperty.Value;
    public void SetValue(object? value) => ReactiveProperty.Value = (T)value!;
}
