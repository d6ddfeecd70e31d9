using Arena.Engine.Loop;

namespace Arena.Game.Foundation.Input;

/// <summary>All actions that were ever asked for. They are added on first use and never removed.</summary>
public sealed class InputStates(float holdDelay, Clock clock)
{
    private readonly Dictionary<string, InputActionState> _inputs = [];

    public event SetInputState? OnSetState;
    public event Action? OnAddState;

    public IReadOnlyDictionary<string, InputActionState> Inputs => _inputs;
    public float HoldDelay => holdDelay;

    public InputActionState GetActionState(string action) => _inputs.TryGetValue(action, out var state) ? state : AddActionState(action);

    public void Press(string action) => GetActionState(action).Press(holdDelay);
    public void Release(string action) => GetActionState(action).Release();

    /// <summary>Lets go of everything. For whoever takes the buttons away from the player: their release would never come.</summary>
    public void Reset()
    {
        foreach (var state in _inputs.Values.ToArray())
            if (state.State != ButtonState.None)
                state.Reset();
    }

    private InputActionState AddActionState(string action)
    {
        var state = new InputActionState(action, clock);
        state.OnSetState += (name, value) => OnSetState?.Invoke(name, value);
        _inputs.Add(action, state);
        OnAddState?.Invoke();
        return state;
    }
}
