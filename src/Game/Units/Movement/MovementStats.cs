namespace Arena.Game.Units.Movement;

public sealed class MovementStats
{
    public bool RunByDefault { get; set; } = true;
    public bool RunByDefaultAtSkill { get; set; }
    public float WalkSpeed { get; set; } = 3;
    public float RunSpeed { get; set; } = 6;

    /// <summary>In degrees per second. 0 never turns.</summary>
    public float RotateAcceleration { get; set; }

    /// <summary>Speed lost each second while slowing down.</summary>
    public float MovementSpeedFading { get; set; } = 0.2f;

    /// <summary>Speed gained each second.</summary>
    public float MovementSpeedAcceleration { get; set; } = 0.2f;
}
