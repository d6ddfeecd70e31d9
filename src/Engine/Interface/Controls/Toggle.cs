using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Interface.Controls;

/// <summary>On or off, changed by a click.</summary>
public sealed class Toggle : Component, IPointerClick
{
    private bool _isOn;

    /// <summary>After every change, also one by code.</summary>
    public event Action<bool>? ValueChanged;

    public bool IsInteractable { get; set; } = true;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            _isOn = value;
            ValueChanged?.Invoke(value);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable) IsOn = !IsOn;
    }
}
