namespace Arena.Game.UI.Binding.Data;

public sealed class ReactivePropertyDataConnection<T>(ReactivePropertyBindTarget<T> source, PropertyBindTarget target)
    : BaseDataBindingConnection(source, target)
{
    private IDisposable? _subscription;

    public override void Bind()
    {
        if (IsBind) return;
        var property = source.ReactiveProperty;
        var show = target.GetSetter<T>();

        // Subscribing tells the current value too. It is shown below instead, where an error reaches whoever binds.
        _subscription = property.Subscribe(value =>
        {
            if (IsBind) show(value);
        });
        IsBind = true;
        show(property.Value);
    }

    public override void UnBind()
    {
        if (!IsBind) return;
        IsBind = false;
        _subscription?.Dispose();
    }
}
