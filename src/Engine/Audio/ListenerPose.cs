/*
 * Holds place, rightward direction and velocity as one value, replaced only whole.
 */
namespace Arena.Engine.Audio;

/// <summary>Who listens, from where.</summary>
public readonly record struct ListenerPose(Vector3 Position, Vector3 Right, Vector3 Velocity = default)
{
    public static readonly ListenerPose AtOrigin = new(Vector3.Zero, Vector3.UnitX);
}
