using System.Diagnostics.CodeAnalysis;

namespace Arena.Engine.Scenes;

/// <summary>The one test for "missing or destroyed".</summary>
public static class Life
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };
    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };
    public static bool IsAlive([NotNullWhen(true)] this Transform? transform) => transform is { Object.IsDestroyed: false };

    /// <summary>
    /// For things known only by an interface: scene objects, their parts, and plain objects that live while somebody holds them.
    /// </summary>
    public static bool IsAlive([NotNullWhen(true)] object? thing) => thing switch
    {
        null => false,
        SceneObject sceneObject => IsAlive(sceneObject),
        Component component => IsAlive(component),
        Transform transform => IsAlive(transform),
        _ => true,
    };
}
