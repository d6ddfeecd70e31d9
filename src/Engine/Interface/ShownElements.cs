using System.Runtime.InteropServices;
using Arena.Engine.Drawing;
using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Interface;

/// <summary>
/// One graphic to draw. <paramref name="Offset"/> and <paramref name="Tint"/> belong to shadows: a shadow is the graphic once more,
/// moved and in one colour.
/// </summary>
public readonly record struct ShownGraphic(
    Graphic Graphic, InterfaceCanvas Canvas, float Alpha, Area? Clip, Vector2 Offset = default, Color? Tint = null);

/// <summary>An element that the pointer can meet.</summary>
public readonly record struct ShownTarget(SceneObject Object, InterfaceCanvas Canvas, bool IsInteractable, Area? Clip);

/// <summary>
/// Everything that can be seen or touched, from back to front. One list serves the drawing and the pointer, so both agree.
/// </summary>
public sealed class ShownElements
{
    private readonly List<ShownGraphic> _graphics = [];
    private readonly List<ShownTarget> _targets = [];

    public ReadOnlySpan<ShownGraphic> Graphics => CollectionsMarshal.AsSpan(_graphics);
    public ReadOnlySpan<ShownTarget> Targets => CollectionsMarshal.AsSpan(_targets);

    internal void Clear()
    {
        _graphics.Clear();
        _targets.Clear();
    }

    internal void Add(InterfaceCanvas canvas) => Add(canvas.Object, new(canvas), null);

    /// <param name="shadow">Lent by a parent that has no graphic of its own.</param>
    private void Add(SceneObject element, Surroundings around, Shadow? shadow)
    {
        if (around.IsLeaving ? !element.IsSelfActive : !element.IsActive)
        {
            if (element.IsDestroyed || element.Get<ExitFade>() is not { Alpha: > 0 and var alpha }) return;
            around = around with { Alpha = around.Alpha * alpha, BlocksPointer = false, IsLeaving = true };
        }

        var components = element.Components;
        ScrollArea? window = null;
        var isTarget = false;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!around.Shows(component)) continue;
            switch (component)
            {
                case CanvasGroup group:
                    around = around.Within(group);
                    break;
                case WorldCover when around.Alpha >= 1:
                    // It hides the windows behind it as it hides the world.
                    _graphics.Clear();
                    break;
                case Shadow found:
                    shadow = found;
                    break;
                case ScrollArea found:
                    window = found;
                    break;
            }

            isTarget |= component is IPointerTarget;
        }

        if (AddGraphics(components, shadow, around)) shadow = null;
        if (isTarget && around.BlocksPointer) _targets.Add(new(element, around.Canvas, around.IsInteractable, around.Clip));
        if (window is not null) around = around.Within(window.Object.Rectangle().CanvasArea);
        for (var i = 0; i < element.ChildCount; i++) Add(element.GetChild(i), around, i == 0 ? shadow : null);
    }

    private bool AddGraphics(IReadOnlyList<Component> components, Shadow? shadow, in Surroundings around)
    {
        var hasAny = false;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Graphic graphic || !around.Shows(graphic)) continue;
            hasAny = true;
            if (around.Alpha <= 0) continue;
            if (shadow is not null) _graphics.Add(new(graphic, around.Canvas, around.Alpha, around.Clip, shadow.Distance, shadow.Color));
            _graphics.Add(new(graphic, around.Canvas, around.Alpha, around.Clip));
        }

        return hasAny;
    }

    /// <summary>What the elements above decide for those below.</summary>
    private readonly record struct Surroundings(
        InterfaceCanvas Canvas, float Alpha = 1, bool IsInteractable = true, bool BlocksPointer = true, Area? Clip = null,
        bool IsLeaving = false)
    {
        public bool Shows(Component component) => IsLeaving ? component.IsEnabled : component.IsRunning;

        public Surroundings Within(CanvasGroup group) => this with
        {
            Alpha = Alpha * group.Alpha,
            IsInteractable = IsInteractable && group.IsInteractable,
            BlocksPointer = BlocksPointer && group.BlocksPointer,
        };

        public Surroundings Within(Area window) => this with { Clip = Clip?.Common(window) ?? window };
    }
}
