using Arena.Engine.Signals;

namespace Arena.Game.Units.Signals;

public sealed class UnitEventBus : IUnitEventBus
{
    private readonly SignalBus _signalBus;

    public UnitEventBus(ILogger logger)
    {
        _signalBus = new(logger);
        _signalBus.Declare<TakeDamageSignal>();
        _signalBus.Declare<AttackMissedSignal>();
        _signalBus.Declare<StartCounterReactionSignal>();
        _signalBus.Declare<SkillLaunchResponseSignal>();
        _signalBus.Declare<StickInputSignal>();
        _signalBus.Declare<SkillStartSignal>();
        _signalBus.Declare<UnitDeathSignal>();
    }

    public void Subscribe<T>(Action callback) => _signalBus.Subscribe<T>(callback);
    public void Subscribe<T>(Action<T> callback) => _signalBus.Subscribe(callback);
    public void Unsubscribe<T>(Action callback) => _signalBus.Unsubscribe<T>(callback);
    public void Unsubscribe<T>(Action<T> callback) => _signalBus.Unsubscribe(callback);
    public void Fire<T>(T signal) => _signalBus.Fire(signal);
}
