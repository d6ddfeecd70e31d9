namespace Arena.Game.UI.Binding;

/// <summary>Marks a value of a view model that a view shows. The target is a property of the view.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public class DataBindingAttribute(string targetName) : Attribute
{
    public string TargetName => targetName;
}

/// <summary>Marks a collection by the view's method "AddItem"; removed items go to "RemoveItem".</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class CollectionBindingAttribute(string addMethod) : DataBindingAttribute(addMethod["Add".Length..]);

/// <summary>Marks a command that runs a method of the view.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class CommandBindingAttribute(string targetName) : Attribute
{
    public string TargetName => targetName;
}
