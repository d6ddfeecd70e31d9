using System.Reflection;

namespace Arena.Game.Levels.Behaviour;

/// <summary>Trees may call this method by its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CalledByTreesAttribute : Attribute;

/// <summary>What trees can reach by name: marked methods of these components, and nothing else.</summary>
internal static class EnemyMethods
{
    private static readonly Type[] Components = [typeof(EnemyController)];

    public static Type? FindComponent(string name) => Array.Find(Components, component => component.Name == name);

    public static MethodInfo? Find(Type component, string name, Type[] parameters) =>
        component.GetMethod(name, parameters) is { } method && method.IsDefined(typeof(CalledByTreesAttribute)) ? method : null;
}
