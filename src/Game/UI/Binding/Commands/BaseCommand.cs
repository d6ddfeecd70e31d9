using System.Collections.Concurrent;
using System.Reflection;

namespace Arena.Game.UI.Binding.Commands;

/// <summary>Lets methods of views listen to the event of a command, whatever arguments it has.</summary>
public abstract class BaseCommand : ICommand
{
    private static readonly ConcurrentDictionary<Type, Listeners> Known = new();

    private readonly Listeners _listeners;

    protected BaseCommand() => _listeners = Known.GetOrAdd(GetType(), static (type, command) => new(command.FindEvent(type)), this);

    protected virtual string EventName => nameof(IActionCommand.OnExecuted);

    /// <summary>Refuses a method that takes other arguments than the command, or that returns something.</summary>
    public void AddListener(ICommandBindTarget target) => _listeners.Add.Invoke(this, target.Delegate);

    public void RemoveListener(ICommandBindTarget target) => _listeners.Remove.Invoke(this, target.Delegate);

    private EventInfo FindEvent(Type type) => type.GetEvent(EventName) ?? throw new NotFoundEventException(EventName, type);

    /// <summary>Unlike the event itself, they leave no garbage: each number that flies off a fighter binds two commands.</summary>
    private sealed class Listeners(EventInfo of)
    {
        public readonly MethodInvoker Add = MethodInvoker.Create(of.AddMethod!), Remove = MethodInvoker.Create(of.RemoveMethod!);
    }
}
