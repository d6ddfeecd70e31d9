namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>How a kind of node presents itself. What it leaves empty comes from its base class.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class NodeInfoAttribute(string menuPath = "", string help = "") : Attribute
{
    public string MenuPath => menuPath;

    public string Help => help;

    /// <summary>What a new node is called. Empty takes the name of the class.</summary>
    public string Name { get; init; } = "";

    /// <summary>One of <see cref="NodeColors"/>.</summary>
    public string Color { get; init; } = "";
}

/// <summary>Keys only: whoever draws a graph chooses the colours.</summary>
public static class NodeColors
{
    public const string Start = "start";
    public const string Interrupt = "interrupt";
    public const string Condition = "condition";
    public const string Folder = "folder";
    public const string Wait = "wait";
    public const string Set = "set";
    public const string Utility = "utility";
    public const string Parallel = "parallel";
    public const string Generator = "generator";
    public const string TurnToTarget = "turntotarget";
}
