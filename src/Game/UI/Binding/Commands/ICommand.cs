namespace Arena.Game.UI.Binding.Commands;

/// <summary>Something that a view model can be told to do, and that others hear of.</summary>
public interface ICommand
{
    void AddListener(ICommandBindTarget target);
    void RemoveListener(ICommandBindTarget target);
}

public interface IActionCommand : ICommand
{
    event Action? OnExecuted;

    void Execute();

    /// <summary>Once only: who is added again moves to the end.</summary>
    void AddListener(Action callback);
    void RemoveListener(Action callback);
}

public interface INotifyCommand<T> : ICommand
{
    void Execute(T argument);
    void AddListener(Action<T> callback);
    void RemoveListener(Action<T> callback);
}

public interface INotifyCommand<T1, T2> : ICommand
{
    void Execute(T1 first, T2 second);
    void AddListener(Action<T1, T2> callback);
    void RemoveListener(Action<T1, T2> callback);
}

public interface INotifyCommand<T1, T2, T3> : ICommand
{
    void Execute(T1 first, T2 second, T3 third);
    void AddListener(Action<T1, T2, T3> callback);
    void RemoveListener(Action<T1, T2, T3> callback);
}

public interface INotifyCommand<T1, T2, T3, T4> : ICommand
{
    void Execute(T1 first, T2 second, T3 third, T4 fourth);
    void AddListener(Action<T1, T2, T3, T4> callback);
    void RemoveListener(Action<T1, T2, T3, T4> callback);
}
