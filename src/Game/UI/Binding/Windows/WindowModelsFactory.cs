namespace Arena.Game.UI.Binding.Windows;

public interface IWindowModelsFactory
{
    /// <summary>Once somebody has asked for a single one, everybody gets that one.</summary>
    T Build<T>(bool asSingle) where T : class, IWindowViewModelBase;
}

public sealed class WindowModelsFactory(Container container) : IWindowModelsFactory
{
    private readonly Dictionary<Type, IWindowViewModelBase> _models = [];

    public T Build<T>(bool asSingle) where T : class, IWindowViewModelBase
    {
        if (_models.TryGetValue(typeof(T), out var known)) return (T)known;
        var model = container.Create<T>();
        if (asSingle) _models.Add(typeof(T), model);
        return model;
    }
}
