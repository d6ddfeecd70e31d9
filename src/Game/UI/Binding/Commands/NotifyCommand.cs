namespace Arena.Game.UI.Binding.Commands;

public sealed class NotifyCommand<T> : BaseCommand, INotifyCommand<T>
{
    public event Action<T>? OnExecuted;

    public void Execute(T argument) => OnExecuted?.Invoke(argument);

    public void AddListener(Action<T> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public void RemoveListener(Action<T> callback) => OnExecuted -= callback;
}

public sealed class NotifyCommand<T1, T2> : BaseCommand, INotifyCommand<T1, T2>
{
    public event Action<T1, T2>? OnExecuted;

    public void Execute(T1 first, T2 second) => OnExecuted?.Invoke(first, second);

    public void AddListener(Action<T1, T2> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public void RemoveListener(Action<T1, T2> callback) => OnExecuted -= callback;
}

public sealed class NotifyCommand<T1, T2, T3> : BaseCommand, INotifyCommand<T1, T2, T3>
{
    public event Action<T1, T2, T3>? OnExecuted;

    public void Execute(T1 first, T2 second, T3 third) => OnExecuted?.Invoke(first, second, third);

    public void AddListener(Action<T1, T2, T3> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public void RemoveListener(Action<T1, T2, T3> callback) => OnExecuted -= callback;
}

public sealed class NotifyCommand<T1, T2, T3, T4> : BaseCommand, INotifyCommand<T1, T2, T3, T4>
{
    public event Action<T1, T2, T3, T4>? OnExecuted;

    public void Execute(T1 first, T2 second, T3 third, T4 fourth) => OnExecuted?.Invoke(first, second, third, fourth);

    public void AddListener(Action<T1, T2, T3, T4> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public void RemoveListener(Action<T1, T2, T3, T4> callback) => OnExecuted -= callback;
}
