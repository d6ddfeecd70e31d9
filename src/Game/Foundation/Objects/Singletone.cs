using System.Runtime.CompilerServices;

namespace Arena.Game.Foundation.Objects;

/// <summary>A component of which a world has one. It is searched for once, and again after it was destroyed.</summary>
public abstract class Singletone<T> : Component where T : Component
{
    private static readonly ConditionalWeakTable<World, T> Found = [];

    /// <summary>Null while no such component is active. None is ever created.</summary>
    public static T? Instance(World world)
    {
        if (Found.TryGetValue(world, out var known) && known.IsAlive()) return known;
        if (world.Objects.Find<T>() is not { } found) return null;
        Found.AddOrUpdate(world, found);
        return found;
    }
}
