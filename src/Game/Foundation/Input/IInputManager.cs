namespace Arena.Game.Foundation.Input;

/// <summary>Turns presses into the states of actions and tells every change to the whole game.</summary>
public interface IInputManager
{
    InputStates States { get; }
    bool IsKeyboard { get; }
    void FireDirectionEvent(DirectionInputSignal signal);
    void FireInputEvent(ButtonInputSignal signal);

    /// <summary>To be called in every frame in which the button is down: that is how a press becomes a hold.</summary>
    void Press(string action);

    void Release(string action);
}
