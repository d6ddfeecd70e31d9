using System.Runtime.CompilerServices;

namespace Arena.Engine.Logging;

/// <summary>Whom a method belongs to, as the log names it.</summary>
internal static class Owner
{
    public static string Of(Delegate method)
    {
        if (method.Target is Scenes.Component component) return component.ToString();
        var type = method.Target?.GetType() ?? method.Method.DeclaringType;

        // A lambda lives in a class of the compiler's, within the one that wrote it.
        while (type?.DeclaringType is { } outer && type.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false)) type = outer;
        return type?.Name ?? method.Method.Name;
    }
}
