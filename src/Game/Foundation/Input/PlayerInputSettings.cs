using Arena.Engine.Input;

namespace Arena.Game.Foundation.Input;

public enum InputType
{
    KEYBOARD,
    TOUCHSCREEN,
}

public sealed class PlayerInputSettings
{
    public InputType InputType { get; set; }
    public List<KeyboardInputControl> KeyboardControls { get; set; } = [];

    /// <summary>Seconds after which a press counts as a hold.</summary>
    public float HoldDelay { get; set; } = 0.25f;
}

public sealed record KeyboardInputControl(string Action, Key Key);
