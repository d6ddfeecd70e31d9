using System.Reflection;

namespace Arena.Game.UI.Binding.Data;

/// <summary>
/// Hands every new or removed item to a method of the view. The view itself adds what is there when it is bound, and is told by a
/// command when everything goes at once.
/// </summary>
public sealed class ReactiveCollectionDataConnection<T>(IReadOnlyReactiveCollection<T> source, object target, string targetName)
    : IBindingConnection
{
    private readonly List<IDisposable> _disposables = [];
    private bool _isBind;

    public void Bind()
    {
        if (_isBind) return;
        if (FindMethod("Add") is { } add) source.Added.Subscribe(item => add(item.Value)).AddTo(_disposables);
        if (FindMethod("Remove") is { } remove) source.Removed.Subscribe(item => remove(item.Value)).AddTo(_disposables);
        _isBind = true;
    }

    public void UnBind()
    {
        foreach (var subscription in _disposables) subscription.Dispose();
        _disposables.Clear();
        _isBind = false;
    }

    private Action<T>? FindMethod(string verb)
    {
        var methods = target.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance);
        return Array.Find(methods, method => method.Name == verb + targetName)?.CreateDelegate<Action<T>>(target);
    }
}
