using Arena.Engine.Signals;

namespace Arena.Game.Foundation.Input;

/// <summary>
/// Tells the game's bus what becomes of every action, before the call that caused it returns. A pause lets go of all buttons.
/// Each must be pressed anew after it.
/// </summary>
public abstract class AbstractInputManager : IInputManager, ILateTickable
{
    private readonly SignalBus _signalBus;
    private readonly World _world;
    private readonly float _holdDelay;
    private InputActionState[] _states = [];

    protected AbstractInputManager(SignalBus signalBus, IConfigProviderService configProviderService, World world)
    {
        (_signalBus, _world) = (signalBus, world);
        _holdDelay = configProviderService.Get<PlayerInputSettings>().HoldDelay;
        States = new(_holdDelay, world.Clock);
        States.OnSetState += (action, state) => FireInputEvent(new(action, state));
        States.OnAddState += () => _states = [.. States.Inputs.Values];
    }

    public InputStates States { get; }
    public abstract bool IsKeyboard { get; }

    private bool IsPaused => _world.Clock.IsPaused;

    public void FireDirectionEvent(DirectionInputSignal signal) => _signalBus.Fire(signal);
    public void FireInputEvent(ButtonInputSignal signal) => _signalBus.Fire(signal);

    public void Press(string action)
    {
        if (!IsPaused) States.GetActionState(action).Press(_holdDelay);
    }

    public void Release(string action)
    {
        if (!IsPaused) States.GetActionState(action).Release();
    }

    /// <summary>A release lasts until the end of its frame.</summary>
    public void LateTick()
    {
        if (IsPaused) States.Reset();

        // By index: who hears of it may ask for an action that is new.
        for (var i = 0; i < _states.Length; i++)
            if (_states[i].State == ButtonState.RELEASE)
                _states[i].Reset();
        OnTick();
    }

    protected abstract void OnTick();
}
