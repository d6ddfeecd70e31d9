namespace Arena.Engine.Assets;

/// <summary>Authored things that code asks for by name. Whoever authors them puts them in.</summary>
public sealed class AssetTable
{
    private readonly Dictionary<string, object> _assets = [];

    public void Add(string name, object asset)
    {
        if (!_assets.TryAdd(name, asset)) throw new ArgumentException($"There is already an asset '{name}'.");
    }

    /// <summary>Null when there is no such asset, or it is of another kind.</summary>
    public T? Find<T>(string name) where T : class => _assets.GetValueOrDefault(name) as T;

    public T Load<T>(string name) where T : class =>
        Find<T>(name) ?? throw new KeyNotFoundException(
            $"There is no {typeof(T).Name} named '{name}'. Known are: {string.Join(", ", _assets.Keys)}.");
}
