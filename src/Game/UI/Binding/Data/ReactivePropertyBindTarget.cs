namespace Arena.Game.UI.Binding.Data;

public sealed class ReactivePropertyBindTarget<T>(object? owner, string memberName, object? member) : IDataBindTarget
{
    public object Owner => RequireOwner();
    public string MemberName => memberName;

    public IReactiveProperty<T> ReactiveProperty { get; } =
        member as IReactiveProperty<T> ?? throw new InvalidOperationException($"Reactive property {memberName} not found");

    public object? GetValue()
    {
        RequireOwner();
        return ReactiveProperty.Value;
    }

    public void SetValue(object? value)
    {
        RequireOwner();
        ReactiveProperty.Value = (T)value!;
    }

    private object RequireOwner() => owner ?? throw new InvalidOperationException($"Owner for property {memberName} is null");
}
