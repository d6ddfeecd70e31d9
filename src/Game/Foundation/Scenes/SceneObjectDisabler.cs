using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Signals;

namespace Arena.Game.Foundation.Scenes;

/// <summary>Each press of an action switches some objects off, and on again with the next one.</summary>
public sealed class SceneObjectDisabler : Component
{
    private ISignalObservable _signalObservable = null!;
    private bool _state;

    public string HandleAction { get; set; } = "";
    public List<SceneObject> Objects { get; set; } = [];

    public void Construct(ISignalObservable signalObservable)
    {
        _signalObservable = signalObservable;
        _signalObservable.Subscribe<ButtonInputSignal>(InputEvent);
    }

    protected override void OnDestroyed() => _signalObservable.Unsubscribe<ButtonInputSignal>(InputEvent);

    private void InputEvent(ButtonInputSignal signal)
    {
        if (signal.ActionName != HandleAction || signal.State != ButtonState.PRESS) return;
        foreach (var switched in Objects)
            if (switched.IsAlive())
                switched.SetActive(_state);
        _state = !_state;
    }
}
