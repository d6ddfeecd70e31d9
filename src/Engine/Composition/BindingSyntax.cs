namespace Arena.Engine.Composition;

/// <summary>Says under which further types and which key a thing can be found.</summary>
public readonly struct BindingSyntax<T>
{
    private readonly Container _container;
    private readonly Binding _binding;

    internal BindingSyntax(Container container, Binding binding)
    {
        _container = container;
        _binding = binding;
    }

    public BindingSyntax<T> As<TContract>()
    {
        if (!typeof(TContract).IsAssignableFrom(_binding.Type))
            throw new ArgumentException($"{_binding.Type.Name} is no {typeof(TContract).Name} and can't be bound as one.");
        _container.AddEntry(typeof(TContract), _binding);
        return this;
    }

    /// <summary>Under every interface of the type, the lifecycle's among them.</summary>
    public BindingSyntax<T> AsInterfaces()
    {
        foreach (var contract in InjectionPlan.InterfacesOf(_binding.Type)) _container.AddEntry(contract, _binding);
        return this;
    }

    public BindingSyntax<T> WithKey(object key)
    {
        _binding.Key = key;
        return this;
    }
}
