namespace Arena.Engine.Figures;

/// <summary>A part of a texture, from 0 to 1.</summary>
public readonly record struct AtlasArea(float X, float Y, float Width, float Height)
{
    /// <summary>Without the rim that keeps neighbours from bleeding in.</summary>
    public AtlasArea Inner => new(X + AtlasLayout.Rim, Y + AtlasLayout.Rim, Width - 2 * AtlasLayout.Rim, Height - 2 * AtlasLayout.Rim);

    public Vector2 At(float x, float y) => new(X + Width * x, Y + Height * y);
}

/// <summary>
/// Where each part of a body lies in its costume's texture. Left and right limbs have their own skin, and the head is
/// there once for each expression.
/// </summary>
public static class AtlasLayout
{
    internal const float Rim = 3f / Unit;

    private const int Unit = 1024;
    private const int SwatchColumns = 6;
    private const int SwatchRows = 3;

    public static AtlasArea Of(BodyPart part, bool isLeft = false, Expression face = Expression.Calm) => (part, isLeft, face) switch
    {
        (BodyPart.Torso, _, _) => Area(0, 0, 512, 448),
        (BodyPart.Head, _, Expression.Calm) => Area(512, 0, 512, 448),
        (BodyPart.Head, _, Expression.Hurt) => Area(640, 448, 384, 288),
        (BodyPart.Head, _, _) => Area(640, 736, 384, 288),
        (BodyPart.Arm, _, _) => Area(isLeft ? 144 : 0, 448, 144, 448),
        (BodyPart.Leg, _, _) => Area(isLeft ? 464 : 288, 448, 176, 448),
        (BodyPart.Foot, _, _) => Area(isLeft ? 170 : 0, 896, 170, 128),
        _ => Area(340, 896, 300, 128),
    };

    public static AtlasArea Of(Swatch swatch)
    {
        var all = Of(BodyPart.Swatch);
        var (width, height) = (all.Width / SwatchColumns, all.Height / SwatchRows);
        return new(all.X + (int)swatch % SwatchColumns * width, all.Y + (int)swatch / SwatchColumns * height, width, height);
    }

    /// <summary>Takes the calm face's texture coordinates to another face: two factors, then two distances.</summary>
    public static Vector4 FaceShift(Expression face)
    {
        var calm = Of(BodyPart.Head).Inner;
        var other = Of(BodyPart.Head, face: face).Inner;
        var scale = new Vector2(other.Width / calm.Width, other.Height / calm.Height);
        return new(scale, other.X - calm.X * scale.X, other.Y - calm.Y * scale.Y);
    }

    /// <summary>Place across a part's area for a share of the way round it. The face gets more room than the nape.</summary>
    internal static float Across(BodyPart part, float share)
    {
        if (part != BodyPart.Head) return share;
        var fromFace = share - 0.5f;
        return 0.5f + fromFace * (1.3f - 1.2f * fromFace * fromFace);
    }

    private static AtlasArea Area(float x, float y, float width, float height) => new(x / Unit, y / Unit, width / Unit, height / Unit);
}
