using Arena.Engine.Desktop.Window.Mouse;
using Arena.Engine.Input;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>The real keyboard and mouse.</summary>
public sealed class DesktopInput : IInputDevice
{
    /// <summary>The window library reports the way that the pointer went in other windows in one of the first frames.</summary>
    private const int FramesToReturn = 3;

    // Keys that were tapped so quickly that they are up again when the frame asks.
    private readonly HashSet<KeyboardKey> _tapped = [];
    private readonly IPressCounter? _pressCounter = IPressCounter.Open();
    private readonly MouseButtonState[] _buttons = [new(), new(), new()];
    private bool _isCursorLocked;
    private int _framesToReturn;

    public Vector2 PointerPosition => WindowPicture.FromPoints(Raylib.GetMousePosition());
    public Vector2 PointerMovement => _framesToReturn > 0 ? Vector2.Zero : WindowPicture.FromPoints(Raylib.GetMouseDelta());
    public float Wheel => Raylib.GetMouseWheelMove();

    public bool IsCursorLocked
    {
        get => _isCursorLocked;
        set
        {
            if (_isCursorLocked == value) return;
            _isCursorLocked = value;
            if (value) Raylib.DisableCursor();
            else Raylib.EnableCursor();
        }
    }

    public void Poll()
    {
        _framesToReturn = Raylib.IsWindowFocused() ? Math.Max(0, _framesToReturn - 1) : FramesToReturn;
        _tapped.Clear();
        while ((KeyboardKey)Raylib.GetKeyPressed() is var key and not KeyboardKey.Null) _tapped.Add(key);

        Span<int> presses = stackalloc int[_buttons.Length];
        _pressCounter?.Count(presses);
        if (!_isCursorLocked && !Raylib.IsCursorOnScreen() || !Raylib.IsWindowFocused()) presses.Clear();
        for (var i = 0; i < _buttons.Length; i++) _buttons[i].Step(Raylib.IsMouseButtonDown((MouseButton)i), presses[i]);
    }

    public bool IsDown(Key key) => key switch
    {
        Key.MouseLeft => _buttons[(int)MouseButton.Left].IsDown,
        Key.MouseRight => _buttons[(int)MouseButton.Right].IsDown,
        Key.MouseMiddle => _buttons[(int)MouseButton.Middle].IsDown,
        _ => IsDown(Translate(key)),
    };

    public string LabelOf(Key key) => KeyboardLayout.LabelOf(key);

    private bool IsDown(KeyboardKey key) => Raylib.IsKeyDown(key) || _tapped.Contains(key);

    private static KeyboardKey Translate(Key key) => key switch
    {
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.Digit0 and <= Key.Digit9 => KeyboardKey.Zero + (key - Key.Digit0),
        >= Key.F1 and <= Key.F12 => KeyboardKey.F1 + (key - Key.F1),
        Key.Left => KeyboardKey.Left,
        Key.Right => KeyboardKey.Right,
        Key.Up => KeyboardKey.Up,
        Key.Down => KeyboardKey.Down,
        Key.Space => KeyboardKey.Space,
        Key.Enter => KeyboardKey.Enter,
        Key.Escape => KeyboardKey.Escape,
        Key.Tab => KeyboardKey.Tab,
        Key.Backspace => KeyboardKey.Backspace,
        Key.LeftShift => KeyboardKey.LeftShift,
        Key.RightShift => KeyboardKey.RightShift,
        Key.LeftControl => KeyboardKey.LeftControl,
        Key.RightControl => KeyboardKey.RightControl,
        Key.LeftAlt => KeyboardKey.LeftAlt,
        Key.RightAlt => KeyboardKey.RightAlt,
        _ => KeyboardKey.Null,
    };
}
