namespace Arena.Game.UI.Binding.Commands;

/// <summary>The method of a view that a command runs.</summary>
public interface ICommandBindTarget
{
    object Owner { get; }
    string CommandName { get; }
    Delegate Delegate { get; }
}

public sealed record CommandBindTarget(object Owner, string CommandName, Delegate Delegate) : ICommandBindTarget;

public sealed class CommandConnection(ICommand command, ICommandBindTarget commandTarget) : IBindingConnection
{
    public void Bind() => command.AddListener(commandTarget);
    public void UnBind() => command.RemoveListener(commandTarget);
}
