using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Interface;

/// <summary>A window onto a larger content, which is clipped to it and moved by dragging or with the wheel.</summary>
public sealed class ScrollArea : Component, IPointerDrag, IPointerWheel, ILateUpdate
{
    /// <summary>A hand that trembles does not scroll; in canvas units.</summary>
    private const float DragThreshold = 12;

    private const float WheelStep = 120;

    /// <summary>Speed of a content that was let go falls to a hundredth in this many seconds.</summary>
    private const float SlideDuration = 0.9f;

    private const float SlowestSlide = 5;

    private Vector2 _toldPosition;
    private Vector2 _toldRoom;
    private Vector2 _speed;
    private Vector2 _dragged;
    private bool _isDragging;

    /// <summary>Whenever another part is shown, whoever moved it. It hears the position.</summary>
    public event Action<Vector2>? ValueChanged;

    /// <summary>Moves, and may be larger than the area. Usually a child.</summary>
    public Rectangle Content { get; set; } = null!;

    public bool IsHorizontal { get; set; } = true;
    public bool IsVertical { get; set; }

    /// <summary>0 at the left end, 1 at the right one.</summary>
    public float HorizontalPosition
    {
        get => Position.X;
        set => Position = new(value, Position.Y);
    }

    /// <summary>0 at the lower end, 1 at the upper one.</summary>
    public float VerticalPosition
    {
        get => Position.Y;
        set => Position = new(Position.X, value);
    }

    /// <summary>Which part is shown; 0 on an axis on which everything fits.</summary>
    public Vector2 Position
    {
        get
        {
            var (room, way) = (Room, ContentCorner - Object.Rectangle().Area.Min);
            return new(room.X > 0 ? Math.Clamp(-way.X / room.X, 0, 1) : 0, room.Y > 0 ? Math.Clamp(-way.Y / room.Y, 0, 1) : 0);
        }

        set
        {
            _speed = Vector2.Zero;
            MoveTo(Object.Rectangle().Area.Min - Vector2.Clamp(value, Vector2.Zero, Vector2.One) * Room);
            Move(Vector2.Zero);
            TellChange();
        }
    }

    /// <summary>How much larger the content is than the area.</summary>
    private Vector2 Room => Vector2.Max(Vector2.Zero, Content.Size - Object.Rectangle().Size);

    private Vector2 ContentCorner
    {
        get
        {
            var place = Content.Transform.LocalPosition;
            return new Vector2(place.X, place.Y) + Content.Area.Min;
        }
    }

    public void OnPointerDrag(PointerEvent pointer)
    {
        _dragged += pointer.CanvasMovement;
        if (!_isDragging && _dragged.Length() < DragThreshold) return;
        _isDragging = true;
        pointer.CancelClick();
        Move(pointer.CanvasMovement);
        var seconds = Math.Max(World.Clock.UnscaledDeltaTime, 1e-3f);
        _speed = Vector2.Lerp(_speed, pointer.CanvasMovement / seconds, 0.5f);
    }

    public void OnPointerWheel(PointerEvent pointer)
    {
        _speed = Vector2.Zero;
        Move(new Vector2(IsVertical ? 0 : 1, -1) * (pointer.Wheel * WheelStep));
    }

    public void LateUpdate(float deltaTime)
    {
        if (World.Interface.Pointer.Pressed is null) Slide(World.Clock.UnscaledDeltaTime);
        Move(Vector2.Zero);
        TellChange();
    }

    private void Slide(float seconds)
    {
        _isDragging = false;
        _dragged = Vector2.Zero;
        if (_speed == Vector2.Zero) return;
        Move(_speed * seconds);
        _speed *= MathF.Pow(0.01f, seconds / SlideDuration);
        if (_speed.Length() < SlowestSlide) _speed = Vector2.Zero;
    }

    /// <summary>Never shows what lies beyond the ends. A content that fits lies at the left and at the top.</summary>
    private void Move(Vector2 way)
    {
        var (area, room, corner) = (Object.Rectangle().Area, Room, ContentCorner + way);
        MoveTo(new(
            room.X > 0 ? Math.Clamp(corner.X, area.Min.X - room.X, area.Min.X) : area.Min.X,
            room.Y > 0 ? Math.Clamp(corner.Y, area.Min.Y - room.Y, area.Min.Y) : area.Max.Y - Content.Height));
    }

    private void MoveTo(Vector2 corner)
    {
        var transform = Content.Transform;
        var place = corner - Content.Area.Min;
        var before = transform.LocalPosition;
        var after = new Vector3(IsHorizontal ? place.X : before.X, IsVertical ? place.Y : before.Y, before.Z);
        if (after != before) transform.LocalPosition = after;
    }

    private void TellChange()
    {
        var (position, room) = (Position, Room);
        if (position == _toldPosition && room == _toldRoom) return;
        _toldPosition = position;
        _toldRoom = room;
        ValueChanged?.Invoke(position);
    }
}
