namespace Arena.Game.Foundation.Objects;

public static class ReflectionUtility
{
    /// <summary>A type by its full name, from whatever part of the game it is in; the part that was loaded last is asked first.</summary>
    public static Type? FindType(string qualifiedTypeName)
    {
        if (Type.GetType(qualifiedTypeName) is { } found) return found;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies().Reverse())
            if (assembly.GetType(qualifiedTypeName) is { } type)
                return type;
        return null;
    }

    public static bool IsGenericList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
}
