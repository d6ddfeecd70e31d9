/*
 * Init runs on every update and places ConnectedRect anew from the position, size and rotation of
 * Anchor, so it follows when the anchor moves, grows or turns. With LookFromCenter the angle is
 * also worked out each time, which replaces whatever a caller gave to UpdateAngle.
 */
namespace Arena.Game.Foundation.Presentation;

/// <summary>Holds one rectangle at the border of another.</summary>
public sealed class RectTransformJoint : Component, IUpdate
{
    private float _angle;

    /// <summary>Where on the border, in degrees: 0 is up, 90 is right.</summary>
    public float DefaultAngle { get; set; }

    public bool RotateConnected { get; set; }

    /// <summary>On the side that looks to the middle of the canvas.</summary>
    public bool LookFromCenter { get; set; }

    public Rectangle? Anchor { get; set; }
    public Rectangle? ConnectedRect { get; set; }

    public void Init()
    {
        if (Anchor is null || ConnectedRect is null) return;
        if (LookFromCenter) UpdateAngle(AngleToCenter(Anchor));
        // The offset is found on the unturned rectangle; the next line turns it along with the
        // anchor.
        var way = new Vector3(Vector2Utility.GetPointOnRect(Anchor.Size, _angle), 0);
        ConnectedRect.Transform.Position = Anchor.Transform.Position + Vector3.Transform(way, Anchor.Transform.Rotation);
        // Negative, because these angles run clockwise and a positive turn about Z runs
        // counterclockwise.
        if (RotateConnected) ConnectedRect.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -_angle * Angles.ToRadians);
    }

    /// <summary>
    /// A later change of DefaultAngle counts only from the next call.
    /// </summary>
    public void UpdateAngle(float newAngle) => _angle = DefaultAngle + newAngle;

    public void Update(float deltaTime) => Init();

    protected override void OnCreated() => UpdateAngle(0);

    private static float AngleToCenter(Rectangle anchor)
    {
        if (anchor.Object.GetInParents<InterfaceCanvas>() is not { } canvas) return 0;
        var way = canvas.PixelArea.Center - new Vector2(anchor.Transform.Position.X, anchor.Transform.Position.Y);
        // X comes first, so that 0 is up: a way of (100, 0) gives 90, and (0, -50) gives 180.
        return MathF.Atan2(way.X, way.Y) * Angles.ToDegrees;
    }
}
