namespace Arena.Game.Foundation.Signals;

/// <summary>Hears the signals that are told to the whole game. Each unit has a bus of its own beside it.</summary>
public interface ISignalObservable
{
    void Subscribe<TSignal>(Action callback);
    void Subscribe<TSignal>(Action<TSignal> callback);

    /// <summary>Removing a stranger does nothing.</summary>
    void Unsubscribe<TSignal>(Action callback);

    void Unsubscribe<TSignal>(Action<TSignal> callback);
}
