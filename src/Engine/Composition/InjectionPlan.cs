/*
 * Works out by reflection what a type must be given, and keeps the answer in static tables that
 * all containers share for the whole run. The container asks Of for the plan, gathers a value for
 * each of Parameters, passes them to Create in the same order, and then invokes Methods on the new
 * object. An object that already exists goes through Methods only.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Arena.Engine.Composition;

/// <summary>
/// What a type wants to be given, found once per type: its constructor and its <c>Construct</c> methods, the base's first.
/// </summary>
internal sealed class InjectionPlan
{
    private const string MethodName = "Construct";

    private static readonly ConcurrentDictionary<Type, InjectionPlan> Plans = new();
    private static readonly ConcurrentDictionary<Type, Type[]> Interfaces = new();

    private readonly Type _type;
    private readonly ConstructorInfo? _constructor;
    private readonly ConstructorInvoker? _invoker;

    private InjectionPlan(Type type)
    {
        _type = type;
        // The constructor with the most parameters wins. Interfaces count as abstract too, so they
        // get no constructor and Create throws for them.
        _constructor = type.IsAbstract ? null : type.GetConstructors().MaxBy(constructor => constructor.GetParameters().Length);
        if (_constructor is not null)
        {
            _invoker = ConstructorInvoker.Create(_constructor);
            Parameters = [.. _constructor.GetParameters().Select(parameter => new Wanted(parameter))];
        }

        // Filled for abstract types as well, because the plans of derived types take their base's
        // methods from here.
        Methods = [.. MethodsOf(type)];
    }

    public Wanted[] Parameters { get; } = [];
    public Method[] Methods { get; }

    public static InjectionPlan Of(Type type) => Plans.GetOrAdd(type, static type => new(type));

    public static Type[] InterfacesOf(Type type) => Interfaces.GetOrAdd(type, static type => type.GetInterfaces());

    public object Create(object?[] arguments)
    {
        if (_invoker is null) throw new InvalidOperationException($"{_type.Name} has no public constructor, so it can't be built.");
        return _invoker.Invoke(arguments.AsSpan());
    }

    /// <summary>
    /// An override is left out, since its base definition is another method. The base's entry is
    /// invoked virtually and already reaches it; listing both would run it twice.
    /// </summary>
    private static IEnumerable<Method> MethodsOf(Type type)
    {
        if (type.BaseType is { } above && above != typeof(object))
            foreach (var method in Of(above).Methods)
                yield return method;
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

        // By name, or the runtime would describe every method of the type, and keep that for the whole run.
        foreach (var method in type.GetMember(MethodName, MemberTypes.Method, own).Cast<MethodInfo>())
            if (method.GetBaseDefinition() == method)
                yield return new(MethodInvoker.Create(method), [.. method.GetParameters().Select(parameter => new Wanted(parameter))]);
    }

    public sealed record Method(MethodInvoker Invoker, Wanted[] Parameters);

    public sealed class Wanted(ParameterInfo parameter)
    {
        public Type Type { get; } = parameter.ParameterType;
        public object? Key { get; } = parameter.GetCustomAttribute<KeyAttribute>()?.Key;
        /// <summary>
        /// Tells a default of null from no default at all, as Default is null in both cases.
        /// </summary>
        public bool IsOptional { get; } = parameter.HasDefaultValue;
        public object? Default { get; } = parameter.HasDefaultValue ? parameter.DefaultValue : null;
    }
}
