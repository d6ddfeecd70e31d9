using Arena.Engine.Interface.Pointer;

namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>A part of the screen on which the camera is turned by dragging.</summary>
public sealed class RotationJoystick : Component, IPointerDown, IPointerDrag, IPointerUp
{
    private Vector2 _lastTouchPosition;

    /// <summary>Rotation for a drag across the whole width of the screen.</summary>
    public float SensitivityX { get; set; } = 100;

    /// <summary>The same upwards, also measured by the width.</summary>
    public float SensitivityY { get; set; } = 30;

    public bool InverseY { get; set; }

    /// <summary>The drag gathered so far. Its reader resets it.</summary>
    public Vector2 InputRotation { get; set; }

    public void OnPointerDown(PointerEvent pointer) => _lastTouchPosition = NormalizePoint(pointer.Position);

    public void OnPointerDrag(PointerEvent pointer)
    {
        var position = NormalizePoint(pointer.Position);
        InputRotation += (position - _lastTouchPosition) * new Vector2(SensitivityX, InverseY ? -SensitivityY : SensitivityY);
        _lastTouchPosition = position;
    }

    public void OnPointerUp(PointerEvent pointer) => InputRotation = Vector2.Zero;

    protected override void OnDisabled() => InputRotation = Vector2.Zero;

    private Vector2 NormalizePoint(Vector2 point) => point / World.Drawing.PictureSize.X;
}
