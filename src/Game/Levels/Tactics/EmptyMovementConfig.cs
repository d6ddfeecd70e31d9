namespace Arena.Game.Levels.Tactics;

/// <summary>All zero: its tactic does nothing and is complete at once.</summary>
public sealed record EmptyMovementConfig : AbstractBaseTacticConfig
{
    public EmptyMovementConfig() => AngleToStartRotation = AngleToStopRotation = AngleOfRotateAnimation = RotateSpeed = 0;
}
