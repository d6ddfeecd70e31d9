using System.Collections.Concurrent;
using System.Reflection;

namespace Arena.Game.UI.Binding.Commands;

/// <summary>Lets methods of views listen to the event of a command, whatever arguments it has.</summary>
public abstract class BaseCommand : ICommand
{
    private static readonly ConcurrentDictionary<Type, EventInfo> Events = new();

    private readonly EventInfo _event;

    protected BaseCommand() => _event = Events.GetOrAdd(GetType(), static (type, command) => command.FindEvent(type), this);

    protected virtual string EventName => nameof(IActionCommand.OnExecuted);

    /// <summary>Refuses a method that takes other arguments than the command, or that returns something.</summary>
    public void AddListener(ICommandBindTarget target) => _event.AddEventHandler(this, target.Delegate);

    public void RemoveListener(ICommandBindTarget target) => _event.RemoveEventHandler(this, target.Delegate);

    private EventInfo FindEvent(Type type) => type.GetEvent(EventName) ?? throw new NotFoundEventException(EventName, type);
}
