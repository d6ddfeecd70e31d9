namespace Arena.Engine.Cameras;

internal readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, float FieldOfView)
{
    public static CameraPose Of(VirtualCamera camera) => new(camera.Transform.Position, camera.Transform.Rotation, camera.FieldOfView);

    /// <summary>
    /// On the way to a view with a subject the camera goes round it instead of through it, and keeps it where it is in the picture.
    /// </summary>
    public static CameraPose Blend(CameraPose from, CameraPose to, Vector3? subject, float share)
    {
        var fieldOfView = float.Lerp(from.FieldOfView, to.FieldOfView, share);
        if (subject is not { } middle)
            return new(Vector3.Lerp(from.Position, to.Position, share), Quaternion.Slerp(from.Rotation, to.Rotation, share), fieldOfView);

        var (away, home) = (from.Position - middle, to.Position - middle);
        var bearing = Angles.Lerp(Angles.BearingOf(away), Angles.BearingOf(home), share);
        var radius = float.Lerp(away.Flat().Length(), home.Flat().Length(), share);
        var position = middle + Angles.DirectionOf(bearing) * radius + Vector3.UnitY * float.Lerp(away.Y, home.Y, share);
        var besideFrom = Quaternion.Conjugate(Rotations.Look(-away)) * from.Rotation;
        var besideTo = Quaternion.Conjugate(Rotations.Look(-home)) * to.Rotation;
        var rotation = Rotations.Look(middle - position) * Quaternion.Slerp(besideFrom, besideTo, share);

        // Between two views that stand upright, a mixed turn would tilt the horizon.
        return new(position, Rotations.Look(rotation.Forward()), fieldOfView);
    }
}
