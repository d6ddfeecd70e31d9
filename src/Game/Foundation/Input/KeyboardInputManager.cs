using Arena.Engine.Input;
using Arena.Engine.Signals;

namespace Arena.Game.Foundation.Input;

/// <summary>Keys and mouse buttons play the game. Four of their actions stand for the stick.</summary>
public sealed class KeyboardInputManager : AbstractInputManager
{
    private static readonly string[] StickActions = ["Left", "Right", "Down", "Up"];

    private readonly World _world;
    private readonly KeyboardInputControl[] _stick;
    private readonly KeyboardInputControl[] _buttons;

    public KeyboardInputManager(SignalBus signalBus, IConfigProviderService configProviderService, World world)
        : base(signalBus, configProviderService, world)
    {
        _world = world;
        var controls = configProviderService.Get<PlayerInputSettings>().KeyboardControls;
        foreach (var control in controls) States.GetActionState(control.Action);
        _stick = [.. controls.Where(IsStick)];
        _buttons = [.. controls.Where(control => !IsStick(control))];
    }

    public override bool IsKeyboard => true;

    /// <summary>The stick comes first: what a button of the same frame starts goes where it points.</summary>
    protected override void OnTick()
    {
        ListenInputs(_stick);
        FireDirectionEvent(new(new(GetAxisValue("Left", "Right"), GetAxisValue("Down", "Up"))));
        ListenInputs(_buttons);
    }

    private void ListenInputs(KeyboardInputControl[] controls)
    {
        foreach (var control in controls)
        {
            // Who kept a button down through a pause must press it anew. The stick goes on.
            var goesOn = controls == _stick || IsActive(control.Action);
            var isDown = goesOn ? _world.Input.IsHeld(control.Key) : _world.Input.IsPressed(control.Key);
            if (isDown && IsMeantForHero(control.Key)) Press(control.Action);
            else if (_world.Input.IsReleased(control.Key) && IsActive(control.Action) && !IsHeld(controls, control.Action))
                Release(control.Action);
        }
    }

    /// <summary>A click on a window is not.</summary>
    private bool IsMeantForHero(Key key)
    {
        var pointer = _world.Interface.Pointer;
        return key is not (Key.MouseLeft or Key.MouseRight) || (pointer.Pressed ?? pointer.Hovered) is null;
    }

    /// <summary>An action may have several keys, and goes on until the last one is let go.</summary>
    private bool IsHeld(KeyboardInputControl[] controls, string action)
    {
        foreach (var control in controls)
            if (control.Action == action && _world.Input.IsHeld(control.Key))
                return true;
        return false;
    }

    /// <summary>The first one wins when both are pressed.</summary>
    private float GetAxisValue(string backward, string forward) => IsActive(backward) ? -1 : IsActive(forward) ? 1 : 0;

    private static bool IsStick(KeyboardInputControl control) => StickActions.Contains(control.Action);

    private bool IsActive(string action) => States.GetActionState(action).State != ButtonState.None;
}
