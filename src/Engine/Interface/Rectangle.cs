namespace Arena.Engine.Interface;

/// <summary>
/// Gives a scene object a place and a size on a canvas, relative to its parent's rectangle. The transform always agrees with it:
/// whoever moves one moves the other, and whatever changes above is answered before the change returns.
/// </summary>
public sealed class Rectangle : Component
{
    private Vector2 _anchorMin = Align.Center;
    private Vector2 _anchorMax = Align.Center;
    private Vector2 _pivot = Align.Center;
    private Vector2 _sizeDelta = new(100, 100);
    private Vector2 _anchoredPosition;
    private Vector2 _anchor;
    private SceneObject? _owner;

    /// <summary>After the size has changed, for whatever reason.</summary>
    public event Action? SizeChanged;

    public Rectangle? Parent { get; private set; }

    /// <summary>Lower left corner of the part of the parent that this one holds on to.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set
        {
            _anchorMin = value;
            Follow();
        }
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set
        {
            _anchorMax = value;
            Follow();
        }
    }

    /// <summary>The point of this rectangle that is placed, and about which it turns and grows.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            _pivot = value;
            Follow(hasNewShape: true);
        }
    }

    /// <summary>Size beyond that of the anchored part; the whole size when both anchors are one point.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set
        {
            _sizeDelta = value;
            Follow();
        }
    }

    /// <summary>Where the pivot lies, seen from the same point of the anchored part.</summary>
    public Vector2 AnchoredPosition
    {
        get => _owner is null ? _anchoredPosition : Flat(_owner.Transform.LocalPosition) - _anchor;
        set
        {
            _anchoredPosition = value;
            if (_owner is not null) MoveTo(_anchor + value);
        }
    }

    public Vector2 Size { get; private set; }

    public float Width
    {
        get => Size.X;
        set => SizeDelta = new(_sizeDelta.X + value - Size.X, _sizeDelta.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => SizeDelta = new(_sizeDelta.X, _sizeDelta.Y + value - Size.Y);
    }

    /// <summary>The rectangle as it sees itself: the pivot is the origin.</summary>
    public Area Area => new(-_pivot * Size, Size);

    /// <summary>The upright area on the canvas that holds all of it.</summary>
    public Area CanvasArea
    {
        get
        {
            var area = Area;
            var (one, two) = (ToCanvas(area.Min), ToCanvas(area.Max));
            var (three, four) = (ToCanvas(new(area.Min.X, area.Max.Y)), ToCanvas(new(area.Max.X, area.Min.Y)));
            var min = Vector2.Min(Vector2.Min(one, two), Vector2.Min(three, four));
            return new(min, Vector2.Max(Vector2.Max(one, two), Vector2.Max(three, four)) - min);
        }
    }

    public Vector2 ToCanvas(Vector2 own) => Flat(Transform.ToWorldPoint(new(own, 0)));

    public Vector2 FromCanvas(Vector2 point) => Flat(Transform.ToLocalPoint(new(point, Transform.Position.Z)));

    public bool Contains(Vector2 canvasPoint) => Area.Contains(FromCanvas(canvasPoint));

    internal override void Attach(SceneObject owner)
    {
        base.Attach(owner);
        _owner = owner;
        Parent = owner.Parent?.Get<Rectangle>();
        Follow(hasNewShape: true);
        MoveTo(_anchor + _anchoredPosition);
    }

    internal override void FollowParent()
    {
        Parent = Object.Parent?.Get<Rectangle>();
        Follow();
    }

    /// <summary>Takes size and anchor from the parent anew and keeps the anchored position.</summary>
    private void Follow(bool hasNewShape = false)
    {
        if (_owner is null) return;
        var around = Parent?.Area ?? default;
        var size = around.Size * (_anchorMax - _anchorMin) + _sizeDelta;
        var anchor = around.At(_anchorMin + (_anchorMax - _anchorMin) * _pivot);
        var way = anchor - _anchor;
        _anchor = anchor;
        if (way != Vector2.Zero) MoveTo(Flat(_owner.Transform.LocalPosition) + way);
        if (size == Size && !hasNewShape) return;
        Size = size;
        foreach (var child in _owner.Children)
            if (child.Get<Rectangle>() is { } rectangle)
            {
                rectangle.Parent = this;
                rectangle.Follow();
            }

        SizeChanged?.Invoke();
    }

    private void MoveTo(Vector2 place)
    {
        var transform = _owner!.Transform;
        transform.LocalPosition = new(place, transform.LocalPosition.Z);
    }

    private static Vector2 Flat(Vector3 vector) => new(vector.X, vector.Y);
}
