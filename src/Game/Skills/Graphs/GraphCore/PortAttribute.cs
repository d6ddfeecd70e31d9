namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>Declares a port that every node of a class, and of its derived classes, has.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class PortAttribute(string name, IO direction) : Attribute
{
    public string Name => name;

    public IO Direction => direction;
}

public sealed class InputPortAttribute(string name) : PortAttribute(name, IO.Input);

/// <summary>Leads to a node that is run.</summary>
public sealed class OutputPortAttribute(string name) : PortAttribute(name, IO.Output);

/// <summary>Leads to a node that is only read or watched, never entered through this port.</summary>
public sealed class DataPortAttribute(string name, Type leadsTo) : PortAttribute(name, IO.Output)
{
    public Type LeadsTo => leadsTo;
}

public enum IO
{
    Input = 0,
    Output = 1,
}
