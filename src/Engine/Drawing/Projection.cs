namespace Arena.Engine.Drawing;

/// <summary>Matrices of the left-handed world, for row vectors: depth grows away from the eye, nothing is mirrored.</summary>
public static class Projection
{
    public static Matrix4x4 Look(Vector3 eye, Quaternion rotation)
    {
        var (right, up, forward) = (rotation.Right(), rotation.Up(), rotation.Forward());
        return new(
            right.X, up.X, forward.X, 0,
            right.Y, up.Y, forward.Y, 0,
            right.Z, up.Z, forward.Z, 0,
            -Vector3.Dot(right, eye), -Vector3.Dot(up, eye), -Vector3.Dot(forward, eye), 1);
    }

    public static Matrix4x4 Perspective(float fieldOfView, float aspect, float near, float far)
    {
        var height = 1 / MathF.Tan(fieldOfView * Angles.ToRadians / 2);
        return new(
            height / aspect, 0, 0, 0,
            0, height, 0, 0,
            0, 0, (far + near) / (far - near), 1,
            0, 0, -2 * far * near / (far - near), 0);
    }
}
