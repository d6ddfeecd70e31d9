using Arena.Engine;
using Arena.Engine.Signals;
using Arena.Game.Foundation.Settings;

namespace Arena.Game.Foundation.Input;

/// <summary>Keys and mouse buttons play the game. Four of their actions stand for the stick.</summary>
public sealed class KeyboardInputManager : AbstractInputManager
{
    private readonly World _world;
    private readonly KeyboardInputControl[] _keyBoardControls;

    public KeyboardInputManager(SignalBus signalBus, IConfigProviderService configProviderService, World world)
        : base(signalBus, configProviderService, world)
    {
        _world = world;
        _keyBoardControls = [.. configProviderService.Get<PlayerInputSettings>().KeyboardControls];
        foreach (var control in _keyBoardControls) States.GetActionState(control.Action);
    }

    public override bool IsKeyboard => true;

    protected override void OnTick()
    {
        ListenInputs();
        FireDirectionEvent(new(new(GetAxisValue("Left", "Right"), GetAxisValue("Down", "Up"))));
    }

    private void ListenInputs()
    {
        foreach (var control in _keyBoardControls)
        {
            // What is clicked on a pause menu is not meant for the hero.
            if (_world.Input.IsHeld(control.Key) && !_world.Clock.IsPaused) Press(control.Action);
            else if (_world.Input.IsReleased(control.Key) && IsActive(control.Action) && !IsHeld(control.Action)) Release(control.Action);
        }
    }

    /// <summary>An action may have several keys, and goes on until the last one is let go.</summary>
    private bool IsHeld(string action)
    {
        foreach (var control in _keyBoardControls)
            if (control.Action == action && _world.Input.IsHeld(control.Key))
                return true;
        return false;
    }

    /// <summary>The first one wins when both are pressed.</summary>
    private float GetAxisValue(string backward, string forward) => IsActive(backward) ? -1 : IsActive(forward) ? 1 : 0;

    private bool IsActive(string action) => States.GetActionState(action).State != ButtonState.None;
}
