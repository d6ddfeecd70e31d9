namespace Arena.Game.Foundation.Input;

/// <summary>What has become of a button.</summary>
public enum ButtonState
{
    PRESS = 0,
    RELEASE = 1,
    HOLD = 2,
    None = 4,
}
