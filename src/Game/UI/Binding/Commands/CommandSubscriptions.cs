namespace Arena.Game.UI.Binding.Commands;

/// <summary>Listeners of commands as subscriptions, so that they end with their owner's other ones.</summary>
public static class CommandSubscriptions
{
    public static IDisposable Subscribe(this IActionCommand command, Action listener)
    {
        command.AddListener(listener);
        return new Cleanup(() => command.RemoveListener(listener));
    }

    public static IDisposable Subscribe<T>(this INotifyCommand<T> command, Action<T> listener)
    {
        command.AddListener(listener);
        return new Cleanup(() => command.RemoveListener(listener));
    }
}
