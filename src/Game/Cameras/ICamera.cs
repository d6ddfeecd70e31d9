using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

public interface ICamera
{
    /// <summary>In degrees.</summary>
    void SetFOV(float fov);
}

public interface ILobbyCamera : ICamera;

/// <summary>Goes round the unit that it follows.</summary>
public interface IThirdPersonCamera : ICamera
{
    void Reset();
    void SetFollowTarget(IUnit unit);
    void SetTargets(IReadOnlyList<IUnit> units);

    /// <summary>Yaw in degrees, and the height between the lowest and the highest orbit from 0 to 1.</summary>
    Vector2 AxisRotations { get; set; }

    /// <summary>What the player turns by in this frame. Ignored while the camera turns by itself.</summary>
    Vector2 AxisRotationsInput { get; set; }

    /// <summary>Where the view points on the ground: x and z of the world, of length 1.</summary>
    Vector2 Forward { get; }

    void SetLookDirection(Vector3 direction);

    /// <summary>Turns by the least that brings a point into view.</summary>
    void MoveTargetToFrame(Vector3 target, Vector3 directionToTarget, float duration);

    void SetConfig(IThirdPersonCameraConfig config);
}

public interface IThirdPersonCameraConfig
{
    Orbit TopOrbit { get; set; }
    Orbit MiddleOrbit { get; set; }
    Orbit BottomOrbit { get; set; }

    /// <summary>Top, middle, bottom.</summary>
    Orbit[] Orbits { get; }
}
