namespace Arena.Engine.Drawing;

/// <summary>An eye in the world. It looks along its object's forward direction.</summary>
public sealed class Camera : Component
{
    /// <summary>Height of the picture in degrees.</summary>
    public float FieldOfView { get; set; } = 46;

    public float NearPlane { get; set; } = 0.15f;
    public float FarPlane { get; set; } = 160;

    /// <summary>How often the view has jumped. Whatever fades as it passes by is there or gone at once then.</summary>
    public int Cuts { get; internal set; }

    /// <summary>Where the picture goes instead of the window.</summary>
    public PictureTarget? Target { get; set; }

    /// <summary>With it the camera draws only figures and effects, in this light and on a transparent ground.</summary>
    public Atmosphere? Studio { get; set; }

    public Vector2 PictureSize => Target?.Size ?? World.Drawing.PictureSize;
    public float Aspect => PictureSize.X / PictureSize.Y;
    public Matrix4x4 View => Projection.Look(Transform.Position, Transform.Rotation);
    public Matrix4x4 ViewProjection => View * Projection.Perspective(FieldOfView, Aspect, NearPlane, FarPlane);

    /// <summary>Pixels from the upper left corner, and the distance along the view; a negative one lies behind the camera.</summary>
    public Vector3 ToScreen(Vector3 point)
    {
        var clip = Vector4.Transform(new Vector4(point, 1), ViewProjection);
        var depth = clip.W;
        var scale = MathF.Abs(depth) < 1e-5f ? 0 : 1 / depth;
        var size = PictureSize;
        return new((clip.X * scale * 0.5f + 0.5f) * size.X, (0.5f - clip.Y * scale * 0.5f) * size.Y, depth);
    }

    /// <summary>The point that is seen at a pixel, at a distance along the view.</summary>
    public Vector3 ToWorld(Vector3 screen)
    {
        var size = PictureSize;
        var height = MathF.Tan(FieldOfView * Maths.Angles.ToRadians / 2) * screen.Z;
        var right = (screen.X / size.X * 2 - 1) * height * Aspect;
        var up = (1 - screen.Y / size.Y * 2) * height;
        return Transform.Position + Vector3.Transform(new Vector3(right, up, screen.Z), Transform.Rotation);
    }

    protected override void OnEnabled() => World.Drawing.Add(this);
    protected override void OnDisabled() => World.Drawing.Remove(this);
}
