namespace Arena.Game.Units.Animation;

/// <summary>
/// Parameters of the units' animators. The index of a trigger stands in a parameter of its name with "Id" behind it,
/// unless it is named here.
/// </summary>
public static class AnimatorUtility
{
    public const string INTERRUPT_TRIGGER = AnimatorNames.Interrupt;
    public const string HitTrigger = "Hit";
    public const string HitTriggerIndex = "HitId";
    public const string DefendTrigger = "Defend";
    public const string DefendTransitionTrigger = "DefendTrigger";
    public const string DefendTriggerIndex = "DefendId";
    public const string EvasionTrigger = "Evasion";
    public const string EvasionTriggerIndex = "EvasionId";
    public const string DeathTrigger = "Death";
    public const string DeathTrigger2 = "DeathTrigger";
    public const string DeathTriggerIndex = "DeathType";
    public const string VictoryTrigger = "Victory";
    public const string SetWeaponTrigger = "SetWeapon";
    public const string SetWeaponTriggerIndex = "WeaponType";
    public const string StandUpTrigger = "StandUp";
    public const string StandUpTriggerIndex = "StandUpId";
    public const string IdleStyleTrigger = AnimatorNames.IdleStyle;
    public const string IdleStyleTriggerIndex = AnimatorNames.IdleStyleId;
    public const string MoveStyleTrigger = AnimatorNames.MoveStyle;

    /// <summary>From -1 to 1.</summary>
    public const string RotateDirectionIsRight = AnimatorNames.RotateDirection;

    public const string RotationEnabled = AnimatorNames.Rotate;
    public const string RotationStartTrigger = AnimatorNames.StartRotate;
    public const string Falling = AnimatorNames.Falling;
    public const string IsGrounded = "isGrounded";
    public const string IsRun = "IsRun";
    public const string MoveSideName = AnimatorNames.MoveSide;
    public const string MoveForward = AnimatorNames.MoveForward;

    public static readonly int MovementSpeed = AnimatorParameters.IdOf(AnimatorNames.MovementSpeed);
    public static readonly int MovementSpeedCorrector = AnimatorParameters.IdOf(AnimatorNames.MoveSpeedCorrector);
}
