namespace Arena.Game.Skills.Graphs.Variables;

/// <summary>A named value of a graph, or a setting of a node that may stand for one.</summary>
public abstract class SharedVariable
{
    /// <summary>It is linked to the graph's variable of the same name.</summary>
    public bool IsShared { get; set; }

    public string Name { get; set; } = "";

    public abstract Type ValueType { get; }

    public abstract object? GetValue();

    public abstract void SetValue(object? value);

    public abstract void Reset();

    public abstract void Link(SharedVariable? variable);

    /// <summary>Unlinked, with this variable's own value.</summary>
    public abstract SharedVariable Clone();

    /// <summary>Also copies damage objects and lists, which nodes change in place.</summary>
    public abstract SharedVariable DeepClone();
}

/// <summary>Marks the fields that an author is meant to link. Linking itself follows <see cref="SharedVariable.IsShared"/>.</summary>
[AttributeUsage(AttributeTargets.Field, Inherited = false)]
public sealed class SharedAttribute : Attribute;
