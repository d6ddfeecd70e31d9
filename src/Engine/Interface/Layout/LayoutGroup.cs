namespace Arena.Engine.Interface.Layout;

/// <summary>Room between the edges of a group and its children.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all)
    {
    }
}

/// <summary>
/// Places the active children of its object. It does so when something about them or itself has changed; until then they may be
/// moved by others, such as animations.
/// </summary>
public abstract class LayoutGroup : Component, IPreferredSize, IArranger
{
    private readonly List<(Rectangle Child, Vector2 Place)> _placed = [];
    private readonly List<Rectangle> _children = [];
    private Area _placedIn;
    private int _next;
    private bool _hasMoved;

    public Padding Padding { get; set; }

    /// <summary>Where the children lie when there is room left, one of <see cref="Align"/>.</summary>
    public Vector2 Alignment { get; set; } = Align.UpperLeft;

    public abstract float PreferredWidth { get; }
    public abstract float PreferredHeight { get; }

    /// <summary>Places the children now, also those that somebody has moved.</summary>
    public void Rebuild()
    {
        _placed.Clear();
        LayoutPass.Settle(Object);
    }

    bool IArranger.Arrange()
    {
        _next = 0;
        _hasMoved = false;

        // Children follow their anchors when the group's size changes.
        var area = Object.Rectangle().Area;
        if (area != _placedIn) _placed.Clear();
        _placedIn = area;
        PlaceChildren(Children());
        _placed.RemoveRange(_next, _placed.Count - _next);
        return _hasMoved;
    }

    protected Area Inside
    {
        get
        {
            var area = Object.Rectangle().Area;
            var lost = new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);
            return new(area.Min + new Vector2(Padding.Left, Padding.Bottom), area.Size - lost);
        }
    }

    /// <summary>Puts every child where it belongs, with <see cref="Put"/>.</summary>
    protected abstract void PlaceChildren(IReadOnlyList<Rectangle> children);

    /// <param name="corner">Where the upper left corner of the child goes, as seen from the group's pivot.</param>
    protected void Put(Rectangle child, Vector2 corner)
    {
        var place = corner + new Vector2(child.Width * child.Pivot.X, -child.Height * (1 - child.Pivot.Y));
        if (_next < _placed.Count && _placed[_next] == (child, place))
        {
            _next++;
            return;
        }

        if (_next < _placed.Count) _placed[_next] = (child, place);
        else _placed.Add((child, place));
        _next++;
        var transform = child.Transform;
        transform.LocalPosition = new(place, transform.LocalPosition.Z);
        _hasMoved = true;
    }

    protected IReadOnlyList<Rectangle> Children()
    {
        _children.Clear();
        for (var i = 0; i < Object.ChildCount; i++)
        {
            var child = Object.GetChild(i);
            if (child.IsSelfActive && child.Get<LayoutExemption>() is null && child.Get<Rectangle>() is { } rectangle)
                _children.Add(rectangle);
        }

        return _children;
    }

    /// <summary>Forgets the places, so that children who come back are placed anew.</summary>
    protected override void OnEnabled() => _placed.Clear();
}

/// <summary>Keeps its object out of the parent's layout group.</summary>
public sealed class LayoutExemption : Component;
