/*
 * Reads the attributes of a node type by reflection and caches the result per type. Of builds the
 * base classes first, up to Node, so that help, colour and ports can be inherited, while name and
 * menu path are not.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>What the attributes of a node class say, read once.</summary>
public sealed class NodeClass
{
    private static readonly ConcurrentDictionary<Type, NodeClass> Known = new();

    private NodeClass(Type type)
    {
        var inherited = type == typeof(Node) ? null : Of(type.BaseType!);
        var info = type.GetCustomAttribute<NodeInfoAttribute>() ?? new();
        Name = info.Name.Length > 0 ? info.Name : type.Name.Replace("TaskNode", "");
        MenuPath = info.MenuPath;
        Help = info.Help.Length > 0 ? info.Help : inherited?.Help ?? "";
        Color = info.Color.Length > 0 ? info.Color : inherited?.Color ?? "";
        // Base ports come first. They arrive through the base class's entry, so reading attributes
        // with inheritance could list them twice.
        Ports = [.. inherited?.Ports ?? [], .. type.GetCustomAttributes<PortAttribute>(inherit: false)];
    }

    public string Name { get; }

    public string MenuPath { get; }

    public string Help { get; }

    public string Color { get; }

    public IReadOnlyList<PortAttribute> Ports { get; }

    public static NodeClass Of(Type type) => Known.GetOrAdd(type, static type => new(type));
}
