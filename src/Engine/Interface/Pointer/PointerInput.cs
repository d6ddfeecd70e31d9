/*
 * Each Step converts the mouse state into the one shared PointerEvent, finds the topmost shown
 * target and sends hover, press, drag, release and wheel events in that order. Tell climbs from an
 * element to the nearest ancestor with a running handler, and Call then runs the matching
 * components there. The pressed and hovered elements are remembered between steps, and are dropped
 * once they are inactive or destroyed.
 */
using System.Diagnostics.CodeAnalysis;
using Arena.Engine.Input;

namespace Arena.Engine.Interface.Pointer;

/// <summary>Turns the mouse into events for the elements of the interface, by what the last frame showed.</summary>
public sealed class PointerInput
{
    private readonly World _world;
    private readonly PointerEvent _event = new();
    private SceneObject? _pressed;
    private SceneObject? _hovered;

    internal PointerInput(World world) => _world = world;

    /// <summary>Switched off, no element hears anything, and one that is held is let go.</summary>
    public bool IsEnabled { get; set; } = true;

    /// <summary>The element under the pointer, covered by nothing.</summary>
    public SceneObject? Hovered => IsThere(_hovered) ? _hovered : null;

    /// <summary>The element that is held down.</summary>
    public SceneObject? Pressed => _pressed;

    /// <summary>Lets an element go as if the player had. It hears of it even when it is hidden already.</summary>
    public void SendUp(SceneObject element)
    {
        // Letting go of an element that is not the held one leaves the current press alone.
        if (_pressed == element) _pressed = null;
        // Goes straight to the element's own components without climbing, because the search for a
        // handler skips components that are not running.
        Call<IPointerUp>(element, static (handler, pointer) => handler.OnPointerUp(pointer), alsoHidden: true);
    }

    /// <summary>The topmost element at a place of the canvas.</summary>
    public SceneObject? Find(Vector2 canvasPoint) => FindTarget(canvasPoint)?.Object;

    internal void Step()
    {
        var input = _world.Input;
        if (!IsEnabled || input.Device.IsCursorLocked || _world.Interface.Canvases.Count == 0)
        {
            // Runs on every step while the pointer is unavailable; after the first there is
            // nothing left to leave or release.
            Leave();
            return;
        }

        // Must come before the search, which uses the canvas position set here.
        Follow(input);
        if (!IsThere(_pressed)) _pressed = null;
        if (!IsThere(_hovered)) _hovered = null;
        var target = FindTarget(_event.CanvasPosition);
        // A target that is not interactable still covers what lies behind it: the result is null,
        // not the next element further back.
        var element = target is { IsInteractable: true } ? target.Value.Object : null;
        Hover(element);
        if (input.IsPressed(Key.MouseLeft)) Press(element);
        if (_pressed is not null && _event.Movement != Vector2.Zero)
            Tell<IPointerDrag>(_pressed, static (handler, pointer) => handler.OnPointerDrag(pointer));
        // Tested again because a handler called above may have ended the press through SendUp. A
        // press and release within one step still gives both events.
        if (_pressed is not null && !input.IsHeld(Key.MouseLeft)) Release(element);
        if (_event.Wheel != 0 && element is not null)
            Tell<IPointerWheel>(element, static (handler, pointer) => handler.OnPointerWheel(pointer));
    }

    private void Follow(InputState input)
    {
        var canvas = _world.Interface.Canvases[0];
        // The input counts y from the top: at a picture height of 1080, y 100 becomes 980, and at
        // a canvas scale of 2 that is 490 units.
        var position = new Vector2(input.PointerPosition.X, _world.Drawing.PictureSize.Y - input.PointerPosition.Y);
        _event.Movement = position - _event.Position;
        _event.Position = position;
        _event.CanvasPosition = position / canvas.Scale;
        _event.CanvasMovement = _event.Movement / canvas.Scale;
        _event.Wheel = input.Wheel;
    }

    private void Hover(SceneObject? element)
    {
        if (element == _hovered) return;
        var left = _hovered;
        // Stored before the handlers run, so they already see the new state.
        _hovered = element;
        // With upTo, moving between two children of one handler sends that handler neither exit
        // nor enter.
        if (left is not null) Tell<IPointerExit>(left, static (handler, pointer) => handler.OnPointerExit(pointer), upTo: element);
        if (element is not null) Tell<IPointerEnter>(element, static (handler, pointer) => handler.OnPointerEnter(pointer), upTo: left);
    }

    private void Press(SceneObject? element)
    {
        _pressed = element;
        _event.Pressed = element;
        // Each press starts as a click, until a handler such as a scrolling one cancels it.
        _event.IsClick = true;
        if (element is not null) Tell<IPointerDown>(element, static (handler, pointer) => handler.OnPointerDown(pointer));
    }

    private void Release(SceneObject? under)
    {
        var pressed = _pressed!;
        // Cleared before the handlers run; the local copy keeps the element for them.
        _pressed = null;
        Tell<IPointerUp>(pressed, static (handler, pointer) => handler.OnPointerUp(pointer));
        // Compares handlers, not elements: pressing a button's label and letting go over its icon
        // still clicks the button.
        if (_event.IsClick && under is not null && HandlerOf<IPointerClick>(pressed) is { } clicked
            && clicked == HandlerOf<IPointerClick>(under))
            Tell<IPointerClick>(clicked, static (handler, pointer) => handler.OnPointerClick(pointer));
        _event.Pressed = null;
    }

    private void Leave()
    {
        Hover(null);
        if (_pressed is null) return;
        // A forced release sends the up event but no click.
        _event.CancelClick();
        Release(null);
    }

    private ShownTarget? FindTarget(Vector2 point)
    {
        var targets = _world.Interface.Shown.Targets;
        // Targets are listed from back to front, so the first hit from the end is the topmost.
        for (var i = targets.Length - 1; i >= 0; i--)
        {
            ref readonly var target = ref targets[i];
            // The list dates from the last frame, so its objects may have been hidden or destroyed
            // since.
            if (!IsThere(target.Object) || target.Clip is { } clip && !clip.Contains(point)) continue;
            if (target.Object.Get<Rectangle>() is { } rectangle && rectangle.Contains(point)) return target;
        }

        return null;
    }

    /// <summary>
    /// Calls every component of the nearest object that handles the event, unless the pointer is still within that object.
    /// </summary>
    private void Tell<T>(SceneObject element, Action<T, PointerEvent> call, SceneObject? upTo = null) where T : class, IPointerTarget
    {
        var handler = HandlerOf<T>(element);
        if (handler is null || upTo is not null && HandlerOf<T>(upTo) == handler) return;
        Call(handler, call);
    }

    private void Call<T>(SceneObject handler, Action<T, PointerEvent> call, bool alsoHidden = false) where T : class, IPointerTarget
    {
        var components = handler.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T component || !(components[i].IsRunning || alsoHidden)) continue;
            try
            {
                call(component, _event);
            }
            catch (Exception error)
            {
                // An error in one component is reported and the remaining ones are still called.
                _world.Report($"{components[i]}.{typeof(T).Name}", error);
            }
        }
    }

    private static SceneObject? HandlerOf<T>(SceneObject element) where T : class, IPointerTarget
    {
        for (var at = element; at is not null; at = at.Parent)
            if (Handles<T>(at))
                return at;
        return null;
    }

    private static bool Handles<T>(SceneObject element) where T : class, IPointerTarget
    {
        var components = element.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T && components[i].IsRunning)
                return true;
        return false;
    }

    private static bool IsThere([NotNullWhen(true)] SceneObject? element) => element is { IsActive: true, IsDestroyed: false };
}
