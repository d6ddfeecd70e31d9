namespace Arena.Engine.Input;

/// <summary>The devices as they were at the beginning of the frame.</summary>
public sealed class InputState
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();

    private readonly bool[] _isDown = new bool[Keys.Length];
    private readonly bool[] _wasDown = new bool[Keys.Length];

    public IInputDevice Device { get; set; } = new ScriptedInput();

    public Vector2 PointerPosition { get; private set; }
    public Vector2 PointerMovement { get; private set; }
    public float Wheel { get; private set; }

    /// <summary>The player moves or holds something, or has just let go of it.</summary>
    public bool IsTouched { get; private set; }

    /// <summary>While set, no key counts as held. The mouse goes on.</summary>
    public bool IsKeyboardBlocked { get; set; }

    public bool IsHeld(Key key) => _isDown[(int)key];
    public bool IsPressed(Key key) => _isDown[(int)key] && !_wasDown[(int)key];
    public bool IsReleased(Key key) => !_isDown[(int)key] && _wasDown[(int)key];

    internal void Read()
    {
        Device.Poll();
        _isDown.CopyTo(_wasDown, 0);
        foreach (var key in Keys) _isDown[(int)key] = key != Key.None && Device.IsDown(key) && !IsBlocked(key);
        var lastPosition = PointerPosition;
        PointerPosition = Device.PointerPosition;
        PointerMovement = Device.PointerMovement;
        Wheel = Device.Wheel;

        // By its place: over a window without the focus the pointer reports no movement, but buttons light up under it.
        IsTouched = PointerPosition != lastPosition || Wheel != 0 || _isDown.Contains(true) || _wasDown.Contains(true);
    }

    private bool IsBlocked(Key key) => IsKeyboardBlocked && key is not (Key.MouseLeft or Key.MouseRight or Key.MouseMiddle);
}
