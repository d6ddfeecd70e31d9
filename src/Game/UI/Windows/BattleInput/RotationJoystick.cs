using Arena.Engine.Interface.Pointer;

namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>A part of the screen on which the camera is turned by dragging.</summary>
public sealed class RotationJoystick : Component, IPointerDown, IPointerDrag, IPointerUp
{
    private Vector2 _offsetValue;
    private Vector2 _lastTouchPosition;

    /// <summary>For a way as long as the screen is wide.</summary>
    public float SensitivityX { get; set; } = 100;

    /// <summary>The same upwards, also measured by the width.</summary>
    public float SensitivityY { get; set; } = 30;

    public bool InverseY { get; set; }

    /// <summary>What was dragged since this was last asked.</summary>
    public Vector2 TakeRotation()
    {
        var taken = _offsetValue;
        _offsetValue = Vector2.Zero;
        return taken;
    }

    public void OnPointerDown(PointerEvent pointer) => _lastTouchPosition = NormalizePoint(pointer.Position);

    public void OnPointerDrag(PointerEvent pointer)
    {
        var position = NormalizePoint(pointer.Position);
        _offsetValue += (position - _lastTouchPosition) * new Vector2(SensitivityX, InverseY ? -SensitivityY : SensitivityY);
        _lastTouchPosition = position;
    }

    public void OnPointerUp(PointerEvent pointer) => _offsetValue = Vector2.Zero;

    protected override void OnDisabled() => _offsetValue = Vector2.Zero;

    private Vector2 NormalizePoint(Vector2 point) => point / World.Drawing.PictureSize.X;
}
