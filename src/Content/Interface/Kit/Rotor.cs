namespace Arena.Content.Interface.Kit;

/// <summary>Turns its object for ever.</summary>
public sealed class Rotor : Component, IUpdate
{
    private float _angle;

    /// <summary>Degrees in a second, against the clock.</summary>
    public float Speed { get; set; } = 20;

    /// <summary>Goes on while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    public void Update(float deltaTime)
    {
        _angle = Angles.Wrap(_angle + Speed * (IsUnscaled ? World.Clock.UnscaledDeltaTime : deltaTime));
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _angle * Angles.ToRadians);
    }
}
