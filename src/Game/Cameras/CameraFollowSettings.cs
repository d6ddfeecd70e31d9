namespace Arena.Game.Cameras;

/// <summary>
/// Where the followed thing may be in the picture, in shares of it. It is never let out of the soft zone,
/// and drawn gently back into the dead one.
/// </summary>
public readonly record struct CameraFollowSettings(
    float ScreenX, float ScreenY, float DeadZoneWidth, float DeadZoneHeight, float SoftZoneWidth, float SoftZoneHeight)
{
    /// <summary>Returns the settings with a soft zone that is at least as large as the dead zone.</summary>
    public CameraFollowSettings CheckChanges() =>
        this with { SoftZoneWidth = MathF.Max(SoftZoneWidth, DeadZoneWidth), SoftZoneHeight = MathF.Max(SoftZoneHeight, DeadZoneHeight) };

    public static CameraFollowSettings Lerp(CameraFollowSettings a, CameraFollowSettings b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new(
            float.Lerp(a.ScreenX, b.ScreenX, t), float.Lerp(a.ScreenY, b.ScreenY, t),
            float.Lerp(a.DeadZoneWidth, b.DeadZoneWidth, t), float.Lerp(a.DeadZoneHeight, b.DeadZoneHeight, t),
            float.Lerp(a.SoftZoneWidth, b.SoftZoneWidth, t), float.Lerp(a.SoftZoneHeight, b.SoftZoneHeight, t));
    }
}

/// <summary>How a side view stands to what it follows.</summary>
/// <param name="Depth">Distance along the world's z.</param>
/// <param name="HeightOffset">Of the followed thing from the view's height.</param>
/// <param name="ViewAngle">Tilt; a negative one looks down.</param>
/// <param name="VerticalBorders">Lowest and highest place that may be seen.</param>
public readonly record struct CameraOffsetSettings(float Depth, float HeightOffset, float ViewAngle, Vector2 VerticalBorders)
{
    public static CameraOffsetSettings Lerp(CameraOffsetSettings a, CameraOffsetSettings b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new(
            float.Lerp(a.Depth, b.Depth, t), float.Lerp(a.HeightOffset, b.HeightOffset, t),
            float.Lerp(a.ViewAngle, b.ViewAngle, t), Vector2.Lerp(a.VerticalBorders, b.VerticalBorders, t));
    }
}
