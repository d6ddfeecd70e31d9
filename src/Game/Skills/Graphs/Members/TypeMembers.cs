/*
 * Builds the tables through which graphs reach fields, properties and methods by name. Of returns
 * the cached entry for a type or runs the constructor, which sorts the type's own instance fields
 * into variables and settings. Inherited variables come from the parent's entry, so asking for one
 * type also caches its base classes. Data and methods come instead from the GraphRegistry entries
 * that the type is assignable to.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Arena.Game.Skills.Graphs.Members;

/// <summary>All that graphs reach by name in the objects of one type, looked up once.</summary>
public sealed class TypeMembers
{
    /// <summary>
    /// DeclaredOnly leaves inherited fields to the parent's entry; without it AllVariables would
    /// list some of them twice.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, TypeMembers> Known = new();

    private readonly Dictionary<string, MemberAccessor> _data = [];
    private readonly Dictionary<string, MethodInfo> _methods = [];

    private TypeMembers(Type type)
    {
        var fields = type.GetFields(Declared).Select(field => new MemberAccessor(field)).ToLookup(IsVariable);
        OwnVariables = [.. fields[true]];
        OwnSettings = [.. fields[false]];
        // Base variables come first: for C derived from B derived from A, the order is A's, B's,
        // C's.
        AllVariables = [.. type.BaseType is { } parent ? Of(parent).AllVariables : [], .. OwnVariables];
        // True when the type in effect overrides the handler, as WaitForAnimatorEventTaskNode
        // does. A type without such a public method gives false.
        HearsAnimationEvents = type.GetMethod(nameof(ISkillTaskNode.HandleAnimationEvent))?.DeclaringType is { } listener
            && listener != typeof(BaseSkillTaskNode) && listener != typeof(FolderNode);
        // TryAdd keeps the first entry for a name, so a field beats a property of the same type,
        // and an earlier type in DataTypes beats a later one.
        foreach (var open in GraphRegistry.DataTypes.Where(type.IsAssignableTo))
        {
            foreach (var field in open.GetFields()) _data.TryAdd(field.Name, new(field));
            foreach (var property in open.GetProperties().Where(IsReadable)) _data.TryAdd(property.Name, new(property));
        }
        foreach (var (owner, name) in GraphRegistry.Methods)
            if (type.IsAssignableTo(owner))
                _methods.TryAdd(name, owner.GetMethod(name)!);
    }

    /// <summary>The fields that hold a shared variable, without inherited ones.</summary>
    public MemberAccessor[] OwnVariables { get; }

    /// <summary>The other fields that the type declares.</summary>
    public MemberAccessor[] OwnSettings { get; }

    public MemberAccessor[] AllVariables { get; }

    public bool HearsAnimationEvents { get; }

    /// <summary>
    /// Threads that ask for a new type at once may each build an entry, but one is kept and
    /// returned to all.
    /// </summary>
    public static TypeMembers Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    /// <summary>A public field, else a public property, of the types in <see cref="GraphRegistry"/>.</summary>
    public MemberAccessor? FindData(string name) => _data.GetValueOrDefault(name);

    public MethodInfo? FindMethod(string name) => _methods.GetValueOrDefault(name);

    private static bool IsVariable(MemberAccessor field) => field.Type.IsAssignableTo(typeof(SharedVariable));

    /// <summary>
    /// An indexer needs arguments that a bare name can't supply, so it is left out.
    /// </summary>
    private static bool IsReadable(PropertyInfo property) =>
        property.GetGetMethod() is not null && property.GetIndexParameters().Length == 0;
}
