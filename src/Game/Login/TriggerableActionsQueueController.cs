/*
 * Stores pairs of moment and action type, and on a trigger creates the matching actions through
 * the container, sorts them and awaits them one by one. An action has to be registered before its
 * moment is triggered. Nothing is removed from the list, so a type registered twice runs twice.
 */
namespace Arena.Game.Login;

public interface ITriggerableActionsQueueController
{
    void RegisterAction<T>(TriggerableActionTriggerType triggerableActionTriggerType) where T : class, ITriggerableAction;

    /// <summary>Runs the moment's actions one after the other. An error is logged and skips the rest; the task never fails.</summary>
    Task Trigger(TriggerableActionTriggerType triggerableActionTriggerType);
}

/// <summary>Keeps types: every trigger gets fresh actions.</summary>
public sealed class TriggerableActionsQueueController(Container container, ILogger logger) : ITriggerableActionsQueueController
{
    private readonly List<(TriggerableActionTriggerType Moment, Type Action)> _actions = [];

    public void RegisterAction<T>(TriggerableActionTriggerType triggerableActionTriggerType) where T : class, ITriggerableAction =>
        _actions.Add((triggerableActionTriggerType, typeof(T)));

    public async Task Trigger(TriggerableActionTriggerType triggerableActionTriggerType)
    {
        try
        {
            // ToList creates all the actions before the first one runs, so one that can't be
            // created keeps the others from running too. The sort is stable: equal priorities keep
            // their order of registration.
            var actions = _actions
                .Where(entry => entry.Moment == triggerableActionTriggerType)
                .Select(entry => (ITriggerableAction)container.Create(entry.Action))
                .OrderByDescending(action => action.Priority)
                .ToList();
            foreach (var action in actions) await action.Trigger();
        }
        catch (Exception error)
        {
            logger.Error($"The actions of {triggerableActionTriggerType}", error);
        }
    }
}
