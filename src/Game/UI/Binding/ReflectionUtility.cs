using System.Linq.Expressions;
using System.Reflection;

namespace Arena.Game.UI.Binding;

/// <summary>Finds the members that views and view models are connected by.</summary>
public static class ReflectionUtility
{
    private const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;

    public static PropertyInfo[] GetProperties(object target) => target.GetType().GetProperties(Public);
    public static FieldInfo[] GetFields(object target) => target.GetType().GetFields(Public);

    public static IEnumerable<PropertyInfo> GetAttributeProperties(object target, Type attributeType) =>
        GetProperties(target).Where(property => property.IsDefined(attributeType));

    public static IEnumerable<FieldInfo> GetAttributeFields(object target, Type attributeType) =>
        GetFields(target).Where(field => field.IsDefined(attributeType));

    /// <summary>Whether a type is made from a generic one, or derived from such a type. Interfaces of a class don't count.</summary>
    public static bool IsSubclassOfRawGeneric(Type generic, Type type)
    {
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
            if ((at.IsGenericType ? at.GetGenericTypeDefinition() : at) == generic)
                return true;
        return false;
    }

    /// <summary>A method as something to be called, with the method's own parameters.</summary>
    public static Delegate CreateDelegate(MethodInfo method, object target)
    {
        var type = Expression.GetDelegateType([.. method.GetParameters().Select(parameter => parameter.ParameterType), method.ReturnType]);
        return method.IsStatic ? method.CreateDelegate(type) : method.CreateDelegate(type, target);
    }
}
