using Arena.Engine.Loop;

namespace Arena.Game.Foundation.Input;

public delegate void SetInputState(string action, ButtonState state);

/// <summary>The state of one action. Time counts as the game's does: nothing becomes a hold during a pause.</summary>
public sealed class InputActionState(string action, Clock clock)
{
    private double _pressTime;

    public event SetInputState? OnSetState;

    public string Action => action;
    public ButtonState State { get; private set; } = ButtonState.None;

    public void Press(float holdDelay)
    {
        if (State is ButtonState.None or ButtonState.RELEASE)
        {
            SetState(ButtonState.PRESS);
            _pressTime = clock.Time;
        }
        else if (State == ButtonState.PRESS && clock.Time > _pressTime + holdDelay)
        {
            SetState(ButtonState.HOLD);
        }
    }

    /// <summary>A button that was held is let go without a word: only a short press ends in a release.</summary>
    public void Release()
    {
        SetState(State == ButtonState.HOLD ? ButtonState.None : ButtonState.RELEASE);
        _pressTime = 0;
    }

    public void Reset() => SetState(ButtonState.None);

    /// <summary>Told even when nothing changes.</summary>
    public void SetState(ButtonState state)
    {
        State = state;
        OnSetState?.Invoke(action, state);
    }
}
