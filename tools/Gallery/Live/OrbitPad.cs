using Arena.Engine.Interface.Pointer;
using Arena.Engine.Maths;

namespace Arena.Gallery.Live;

/// <summary>Turns a camera about a point: dragged sideways and up, nearer by the wheel.</summary>
internal sealed class OrbitPad : Component, IPointerDown, IPointerDrag, IPointerWheel
{
    public const float Nearest = 0.6f;
    public const float Farthest = 60;

    private const float DegreesPerUnit = 0.25f;
    private const float Notch = 0.9f;
    private const float Steepest = 88;

    private float _bearing;
    private float _height;

    public Vector3 Focus { get; set; }

    public float Distance
    {
        get;
        set => field = Math.Clamp(value, Nearest, Farthest);
    } = 5;

    private Vector3 Forward => Rotations.Euler(_height, _bearing, 0).Forward();

    /// <summary>Goes on from where the camera stands.</summary>
    public void Take(Transform camera, Vector3 focus)
    {
        var way = focus - camera.Position;
        Focus = focus;
        Distance = way.Length();
        _bearing = Angles.BearingOf(way);
        _height = MathF.Asin(Math.Clamp(-way.Y / way.Length(), -1, 1)) * Angles.ToDegrees;
    }

    public void Place(Transform camera)
    {
        camera.Position = Focus - Forward * Distance;
        camera.Rotation = Rotations.Look(Forward);
    }

    /// <summary>Moves the point over the floor, right and forward as seen by the camera.</summary>
    public void Walk(Vector2 way) => Focus += Vector3.Transform(new(way.X, 0, way.Y), Rotations.Euler(0, _bearing, 0));

    public void OnPointerDown(PointerEvent pointer)
    {
    }

    public void OnPointerDrag(PointerEvent pointer)
    {
        _bearing += pointer.CanvasMovement.X * DegreesPerUnit;
        _height = Math.Clamp(_height - pointer.CanvasMovement.Y * DegreesPerUnit, -Steepest / 2, Steepest);
    }

    public void OnPointerWheel(PointerEvent pointer) => Distance *= MathF.Pow(Notch, pointer.Wheel);
}
