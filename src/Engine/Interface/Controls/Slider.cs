using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Interface.Controls;

/// <summary>A value that is set by dragging a knob along the rectangle. Without a knob it is a progress bar.</summary>
public sealed class Slider : Component, IPointerDown, IPointerDrag
{
    private float _value;

    /// <summary>After every change, also one by code.</summary>
    public event Action<float>? ValueChanged;

    public float Minimum
    {
        get;
        set
        {
            field = value;
            KeepInRange();
        }
    }

    public float Maximum
    {
        get;
        set
        {
            field = value;
            KeepInRange();
        }
    } = 1;

    public bool IsInteractable { get; set; } = true;

    /// <summary>Shows the value by its fill amount.</summary>
    public Image? Bar { get; set; }

    /// <summary>Its anchor moves along the width.</summary>
    public Rectangle? Knob { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            var clamped = Math.Clamp(value, Minimum, Math.Max(Minimum, Maximum));
            if (clamped == _value) return;
            _value = clamped;
            Show();
            ValueChanged?.Invoke(clamped);
        }
    }

    /// <summary>The value as a share of its range.</summary>
    public float Share => Maximum > Minimum ? (_value - Minimum) / (Maximum - Minimum) : 0;

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);
    public void OnPointerDrag(PointerEvent pointer) => Follow(pointer);

    protected override void OnCreated() => Show();

    private void KeepInRange()
    {
        Value = _value;
        Show();
    }

    private void Follow(PointerEvent pointer)
    {
        if (!IsInteractable) return;
        var area = Object.Rectangle().Area;
        var share = (Object.Rectangle().FromCanvas(pointer.CanvasPosition).X - area.Min.X) / area.Width;
        Value = Minimum + Math.Clamp(share, 0, 1) * (Maximum - Minimum);
    }

    private void Show()
    {
        if (Bar is not null) Bar.FillAmount = Share;
        if (Knob is not null) Knob.AnchorMin = Knob.AnchorMax = new(Share, Knob.AnchorMin.Y);
    }
}
