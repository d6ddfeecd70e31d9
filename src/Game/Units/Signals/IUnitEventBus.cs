namespace Arena.Game.Units.Signals;

public interface IUnitEventBusObservable
{
    void Subscribe<T>(Action callback);
    void Subscribe<T>(Action<T> callback);

    /// <summary>Removing a stranger does nothing.</summary>
    void Unsubscribe<T>(Action callback);

    void Unsubscribe<T>(Action<T> callback);
}

public interface IUnitEventBusExecutor
{
    /// <summary>Everybody has heard it when this returns.</summary>
    void Fire<T>(T signal);
}

/// <summary>What happens to one unit, told to those who listen to that unit.</summary>
public interface IUnitEventBus : IUnitEventBusObservable, IUnitEventBusExecutor;
