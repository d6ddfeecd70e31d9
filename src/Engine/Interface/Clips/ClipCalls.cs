/*
 * Looks up a clip's method by reflection, from the player's object up through its parents, and
 * runs only the first match; a missing or throwing method is reported to the world rather than
 * thrown into the player's frame.
 */
using System.Reflection;

namespace Arena.Engine.Interface.Clips;

/// <summary>Finds and calls the methods that clips name.</summary>
internal static class ClipCalls
{
    public static void Invoke(SceneObject from, ClipCall call)
    {
        for (var at = from; at is not null; at = at.Parent)
            foreach (var component in at.Components)
                if (Find(component.GetType(), call.Method) is { } method)
                {
                    Invoke(component, method, call.Argument);
                    return;
                }

        from.World.Report(from.Name, new MissingMethodException(
            $"A clip calls '{call.Method}', but no component of '{from.Name}' or above it has a public method of this name "
            + "that takes nothing or a whole number."));
    }

    /// <summary>
    /// The overload with a number wins: where a component has both Open(int) and Open(), a call
    /// written without an argument runs Open(0).
    /// </summary>
    private static MethodInfo? Find(Type type, string name) =>
        type.GetMethod(name, BindingFlags.Public | BindingFlags.Instance, [typeof(int)])
        ?? type.GetMethod(name, BindingFlags.Public | BindingFlags.Instance, []);

    private static void Invoke(Component component, MethodInfo method, int argument)
    {
        try
        {
            // Through a delegate the method's own exception arrives unwrapped, unlike with
            // MethodInfo.Invoke; binding needs a method that returns void.
            if (method.GetParameters().Length == 0) method.CreateDelegate<Action>(component)();
            else method.CreateDelegate<Action<int>>(component)(argument);
        }
        catch (Exception error)
        {
            component.World.Report($"{component}.{method.Name}", error);
        }
    }
}
