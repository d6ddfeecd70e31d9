namespace Arena.Engine.Composition;

/// <summary>
/// A table of bindings that falls back to its parent's. Bindings may be added at any time; the last one for a type holds.
/// Objects are built through their public constructor, then through their methods named <c>Construct</c>.
/// </summary>
public sealed class Container : IDisposable
{
    private readonly Container? _parent;
    private readonly List<Entry> _entries = [];
    private Dictionary<Type, int>? _index;

    public Container() : this(null)
    {
    }

    private Container(Container? parent)
    {
        _parent = parent;
        AddEntry(typeof(Container), new(BindingKind.Instance, typeof(Container), this));
    }

    public Container CreateChild() => new(this);

    /// <summary>One object for everybody, built when first asked for.</summary>
    public BindingSyntax<T> Single<T>() where T : class => Add<T>(BindingKind.Single, typeof(T), null);

    /// <summary>A new object for each request.</summary>
    public BindingSyntax<T> Transient<T>() where T : class => Add<T>(BindingKind.Transient, typeof(T), null);

    public BindingSyntax<T> Instance<T>(T instance) where T : class => Add<T>(BindingKind.Instance, instance.GetType(), instance);

    /// <summary>Asks the method at each request. It is given the container that was asked.</summary>
    public BindingSyntax<T> Getter<T>(Func<Container, T> getter) where T : class => Add<T>(BindingKind.Getter, typeof(T), getter);

    public void Install(params ReadOnlySpan<IInstaller> installers)
    {
        foreach (var installer in installers) installer.Install(this);
    }

    public T Resolve<T>(object? key = null) where T : class => (T)Resolve(typeof(T), key, null);

    public T? TryResolve<T>(object? key = null) where T : class =>
        Find(typeof(T), key, out var home) is { } binding ? (T)binding.Resolve(home, this, new(typeof(T), null)) : null;

    /// <summary>Everything bound as this type, each once, in binding order; the parent's first.</summary>
    public List<T> ResolveAll<T>() where T : class
    {
        var all = _parent?.ResolveAll<T>() ?? [];
        AddOwn(all);
        return all;
    }

    /// <summary>Builds a type that needs no binding. Extra arguments are taken by their type before the bindings are asked.</summary>
    public T Create<T>(params object[] arguments) where T : class => (T)Build(typeof(T), arguments, null);

    public object Create(Type type, params object[] arguments) => Build(type, arguments, null);

    /// <summary>Calls the <c>Construct</c> methods of an existing object.</summary>
    public void Inject(object target, params object[] arguments) => Inject(target, arguments, new(target.GetType(), null));

    /// <summary>Disposes what this container built, in binding order.</summary>
    public void Dispose() => Dispose(static built => built.Dispose());

    internal void Dispose(Action<IDisposable> dispose)
    {
        var disposed = new HashSet<IDisposable>(ReferenceEqualityComparer.Instance);
        for (var i = 0; i < _entries.Count; i++)
            if (_entries[i].Binding.Built is IDisposable built && disposed.Add(built))
                dispose(built);
        _entries.Clear();
        _index = null;
    }

    internal void AddOwn<T>(List<T> into) where T : class
    {
        // By index: building one of them may bind more.
        for (var i = 0; i < _entries.Count; i++)
        {
            if (_entries[i].Type != typeof(T)) continue;
            var found = (T)_entries[i].Binding.Resolve(this, this, new(typeof(T), null));
            if (!into.Contains(found)) into.Add(found);
        }
    }

    internal void AddEntry(Type type, Binding binding)
    {
        _entries.Add(new(type, binding));
        if (_index is not null) _index[type] = _entries.Count - 1;
    }

    internal object Build(Type type, object[] arguments, ResolveChain? askedBy)
    {
        var chain = askedBy?.Asked == type ? askedBy : new ResolveChain(type, askedBy);
        if (chain.IsEndless) throw chain.Failure($"{type.Name} needs itself to be built");
        var plan = InjectionPlan.Of(type);
        var built = plan.Create(Gather(plan.Parameters, arguments, chain));
        Inject(built, arguments, chain);
        return built;
    }

    private void Inject(object target, object[] arguments, ResolveChain chain)
    {
        foreach (var method in InjectionPlan.Of(target.GetType()).Methods)
            method.Invoker.Invoke(target, Gather(method.Parameters, arguments, chain).AsSpan());
    }

    private BindingSyntax<T> Add<T>(BindingKind kind, Type type, object? source)
    {
        var binding = new Binding(kind, type, source);
        AddEntry(typeof(T), binding);
        return new(this, binding);
    }

    private object?[] Gather(InjectionPlan.Wanted[] wanted, object[] arguments, ResolveChain chain)
    {
        if (wanted.Length == 0) return [];
        var gathered = new object?[wanted.Length];
        for (var i = 0; i < wanted.Length; i++) gathered[i] = Gather(wanted[i], arguments, chain);
        return gathered;
    }

    private object? Gather(InjectionPlan.Wanted wanted, object[] arguments, ResolveChain chain)
    {
        foreach (var argument in arguments)
            if (wanted.Type.IsInstanceOfType(argument))
                return argument;
        if (wanted.IsOptional && Find(wanted.Type, wanted.Key, out _) is null) return wanted.Default;
        return Resolve(wanted.Type, wanted.Key, chain);
    }

    private object Resolve(Type type, object? key, ResolveChain? askedBy)
    {
        var chain = new ResolveChain(type, askedBy);
        if (Find(type, key, out var home) is { } binding) return binding.Resolve(home, this, chain);
        throw chain.Failure(key is null ? $"{type.Name} is not bound" : $"{type.Name} is not bound with the key '{key}'");
    }

    private Binding? Find(Type type, object? key, out Container home)
    {
        for (var at = this; at is not null; at = at._parent)
        {
            home = at;
            if (at.FindOwn(type, key) is { } found) return found;
        }

        home = this;
        return null;
    }

    private Binding? FindOwn(Type type, object? key)
    {
        if (key is null && _entries.Count > FewEntries) return FindIndexed(type);
        for (var i = _entries.Count - 1; i >= 0; i--)
            if (_entries[i].Type == type && Equals(_entries[i].Binding.Key, key))
                return _entries[i].Binding;
        return null;
    }

    // A unit's container holds a handful of bindings: going through them is cheaper than keeping a dictionary.
    private const int FewEntries = 24;

    private Binding? FindIndexed(Type type)
    {
        if (_index is null)
        {
            _index = [];
            for (var i = 0; i < _entries.Count; i++) _index[_entries[i].Type] = i;
        }

        if (!_index.TryGetValue(type, out var last)) return null;
        while (last >= 0 && (_entries[last].Type != type || _entries[last].Binding.Key is not null)) last--;
        return last >= 0 ? _entries[last].Binding : null;
    }

    private readonly record struct Entry(Type Type, Binding Binding);
}
