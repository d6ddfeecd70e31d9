namespace Arena.Engine.Input;

/// <summary>A player who does what he is told: for tests, replays and battles that play themselves.</summary>
public sealed class ScriptedInput : IInputDevice
{
    private readonly HashSet<Key> _down = [];

    public Vector2 PointerPosition { get; set; }
    public Vector2 PointerMovement { get; set; }
    public float Wheel { get; set; }
    public bool IsCursorLocked { get; set; }

    public void Hold(Key key) => _down.Add(key);
    public void Release(Key key) => _down.Remove(key);
    public void ReleaseAll() => _down.Clear();
    public bool IsDown(Key key) => _down.Contains(key);
}
