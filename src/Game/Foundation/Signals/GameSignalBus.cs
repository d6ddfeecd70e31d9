using Arena.Common.Metagame.Utils;
using Arena.Engine.Signals;

namespace Arena.Game.Foundation.Signals;

/// <summary>The game's signal bus as its users see it.</summary>
public sealed class GameSignalBus(SignalBus signalBus) :
    ISignalObservable, ICharacterSignalObserver, ISkillSignalObserver, ICheatSignalObserver
{
    private readonly SignalBus _signalBus = AssertUtils.NotNull(signalBus);

    public void Subscribe<TSignal>(Action callback) => _signalBus.Subscribe<TSignal>(callback);
    public void Subscribe<TSignal>(Action<TSignal> callback) => _signalBus.Subscribe(callback);
    public void Unsubscribe<TSignal>(Action callback) => _signalBus.Unsubscribe<TSignal>(callback);
    public void Unsubscribe<TSignal>(Action<TSignal> callback) => _signalBus.Unsubscribe(callback);
    public void Fire<TSignal>(TSignal signal) => _signalBus.Fire(signal);
}
