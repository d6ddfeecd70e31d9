using System.Reflection;

namespace Arena.Game.UI.Binding.Data;

/// <summary>Chooses by the declared type of a member how its values reach the view.</summary>
public static class DataUtility
{
    public static IBindingConnection? TryCreatePropertyConnection(object source, object target, PropertyInfo property) =>
        TryCreateReactiveConnection(source, target, property, property.PropertyType, property.GetValue(source), out var connection)
            ? connection
            : TryBindProperties(source, target, property);

    /// <summary>Plain fields are not bound: nothing tells when they change.</summary>
    public static IBindingConnection? TryCreateFieldConnection(object source, object target, FieldInfo field)
    {
        TryCreateReactiveConnection(source, target, field, field.FieldType, field.GetValue(source), out var connection);
        return connection;
    }

    public static string GetTargetName(MemberInfo member) => GetDataAttributes(member).FirstOrDefault()?.TargetName ?? member.Name;
    public static IEnumerable<DataBindingAttribute> GetDataAttributes(MemberInfo member) =>
        member.GetCustomAttributes<DataBindingAttribute>();

    public static bool IsReactiveProperty(Type type) => ReflectionUtility.IsSubclassOfRawGeneric(typeof(IReactiveProperty<>), type);
    public static bool IsReactiveCollection(Type type) => ReflectionUtility.IsSubclassOfRawGeneric(typeof(IReactiveCollection<>), type);

    /// <summary>Connects a reactive property whose value type is known only at run time.</summary>
    public static IBindingConnection CreateGenericBindingConnection(
        object source, string memberName, Type declaredType, object? value, PropertyBindTarget target)
    {
        var sourceEnd = Create(typeof(ReactivePropertyBindTarget<>), declaredType, source, memberName, value);
        return (IBindingConnection)Create(typeof(ReactivePropertyDataConnection<>), declaredType, sourceEnd, target);
    }

    private static bool TryCreateReactiveConnection(
        object source, object target, MemberInfo member, Type declaredType, object? value, out IBindingConnection? connection)
    {
        connection = null;
        if (IsReactiveProperty(declaredType)) connection = TryBindReactiveProperty(source, target, member, declaredType, value);
        else if (IsReactiveCollection(declaredType)) connection = TryBindReactiveCollection(target, member, declaredType, value);
        else return false;
        return true;
    }

    private static IBindingConnection? TryBindReactiveProperty(
        object source, object target, MemberInfo member, Type declaredType, object? value)
    {
        var targetName = GetTargetName(member);
        if (target.GetType().GetProperty(targetName) is null) return null;
        return CreateGenericBindingConnection(source, member.Name, declaredType, value, new(target, targetName));
    }

    private static IBindingConnection TryBindReactiveCollection(object target, MemberInfo member, Type declaredType, object? value)
    {
        if (value is null) throw new InvalidOperationException($"Reactive collection {member.Name} not found");
        return (IBindingConnection)Create(typeof(ReactiveCollectionDataConnection<>), declaredType, value, target, GetTargetName(member));
    }

    private static PropertyDataConnection? TryBindProperties(object source, object target, PropertyInfo property)
    {
        var targetName = GetTargetName(property);
        return target.GetType().GetProperty(targetName) is null
            ? null
            : new(new PropertyBindTarget(source, property.Name), new PropertyBindTarget(target, targetName));
    }

    /// <summary>A generic class of the same value type as the member.</summary>
    private static object Create(Type generic, Type declaredType, params object?[] arguments) => Activator.CreateInstance(
        generic.MakeGenericType(declaredType.GetGenericArguments()), BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
}
