/*
 * Turns pointer events into a look and a click. The pointer handlers and OnDisabled store hover
 * and press through Set, and Update derives State from these and the interactable flag. Clicks
 * take their own path and check only that flag.
 */
using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Interface.Controls;

public enum ButtonLookState
{
    Idle,
    Hovered,
    Pressed,
    Locked,
}

/// <summary>Can be clicked. How it looks in each state is up to those who watch it.</summary>
public sealed class Button : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
{
    private bool _isInteractable = true;
    private bool _isHovered;
    private bool _isPressed;

    public event Action? Clicked;
    public event Action<ButtonLookState>? StateChanged;

    public ButtonLookState State { get; private set; }

    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            _isInteractable = value;
            Update();
        }
    }

    /// <summary>As if the player had clicked; a locked button does nothing.</summary>
    public void Click()
    {
        if (IsInteractable) Clicked?.Invoke();
    }

    public void OnPointerEnter(PointerEvent pointer) => Set(isHovered: true, _isPressed);
    public void OnPointerExit(PointerEvent pointer) => Set(isHovered: false, _isPressed);
    public void OnPointerDown(PointerEvent pointer) => Set(_isHovered, isPressed: true);
    public void OnPointerUp(PointerEvent pointer) => Set(_isHovered, isPressed: false);
    public void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>
    /// Otherwise a button switched off while held would keep its hover and press flags when it
    /// comes back.
    /// </summary>
    protected override void OnDisabled() => Set(isHovered: false, isPressed: false);

    private void Set(bool isHovered, bool isPressed)
    {
        _isHovered = isHovered;
        _isPressed = isPressed;
        Update();
    }

    private void Update()
    {
        // The first match wins, so locked beats pressed. Leaving keeps _isPressed: a held pointer
        // that slides off shows Idle, and Pressed again once it returns.
        var state = (_isInteractable, _isPressed && _isHovered, _isHovered) switch
        {
            (false, _, _) => ButtonLookState.Locked,
            (_, true, _) => ButtonLookState.Pressed,
            (_, _, true) => ButtonLookState.Hovered,
            _ => ButtonLookState.Idle,
        };
        if (state == State) return;
        // Set before the event, so that a handler reading State sees the new look.
        State = state;
        StateChanged?.Invoke(state);
    }
}
