namespace Arena.Game.UI.Binding;

/// <summary>
/// Marks a value of a view model that a view shows. The target is a property of the view, or, for a collection, what follows "Add"
/// and "Remove" in the names of its methods.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class DataBindingAttribute(string targetName) : Attribute
{
    public string TargetName => targetName;
}

/// <summary>Marks a command that runs a method of the view.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class CommandBindingAttribute(string targetName) : Attribute
{
    public string TargetName => targetName;
}
