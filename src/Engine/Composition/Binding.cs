namespace Arena.Engine.Composition;

/// <summary>How one thing is made or found. It may stand in its container's table under several types.</summary>
internal sealed class Binding(BindingKind kind, Type type, object? source)
{
    private object? _instance = kind == BindingKind.Instance ? source : null;
    private bool _isBeingBuilt;

    public Type Type => type;
    public object? Key { get; set; }

    /// <summary>What the container made itself and has to dispose.</summary>
    public object? Built => kind == BindingKind.Single ? _instance : null;

    public object Resolve(Container home, Container asking, ResolveChain chain) => kind switch
    {
        BindingKind.Getter => ((Func<Container, object>)source!)(asking),
        BindingKind.Transient => home.Build(type, [], chain),
        _ => _instance ?? BuildSingle(home, chain),
    };

    private object BuildSingle(Container home, ResolveChain chain)
    {
        if (_isBeingBuilt) throw chain.Failure($"{type.Name} needs itself to be built");
        _isBeingBuilt = true;
        try
        {
            return _instance = home.Build(type, [], chain);
        }
        finally
        {
            _isBeingBuilt = false;
        }
    }
}

internal enum BindingKind
{
    Single,
    Transient,
    Instance,
    Getter,
}
