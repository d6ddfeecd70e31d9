/*
 * Names the animator parameters that unit code reads and writes, and carries an animator's state
 * over a change. The save methods copy parameter values and layer weights out, and the matching
 * restore methods write them back. Nothing is kept here between the two calls, so the caller holds
 * the saved data.
 */
namespace Arena.Game.Units.Animation;

/// <summary>
/// Parameters of the units' animators. A trigger's index parameter is its name plus "Id",
/// unless it is named here.
/// </summary>
public static class AnimatorUtility
{
    public const string INTERRUPT_TRIGGER = AnimatorNames.Interrupt;
    public const string HitTrigger = "Hit";
    public const string HitTriggerIndex = "HitId";
    /// <summary>
    /// Despite its name this is written as a boolean, the state of guarding. The trigger that plays
    /// the change is DefendTransitionTrigger, whose text is "DefendTrigger", so the two are easily
    /// confused.
    /// </summary>
    public const string DefendTrigger = "Defend";
    public const string DefendTransitionTrigger = "DefendTrigger";
    public const string DefendTriggerIndex = "DefendId";
    public const string EvasionTrigger = "Evasion";
    public const string EvasionTriggerIndex = "EvasionId";
    /// <summary>
    /// Also a boolean: it says that the unit is down, while DeathTrigger2 starts the animation.
    /// </summary>
    public const string DeathTrigger = "Death";
    public const string DeathTrigger2 = "DeathTrigger";
    public const string DeathTriggerIndex = "DeathType";
    public const string StunTrigger = "Stun";
    public const string VictoryTrigger = "Victory";
    public const string SetWeaponTrigger = "SetWeapon";
    /// <summary>
    /// Like DeathType, it does not follow the "Id" pattern, so it cannot be built from the
    /// trigger's name.
    /// </summary>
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

    /// <summary>
    /// This id and the next serve the speeds that go through Change, which reads and writes the
    /// animator by id.
    /// </summary>
    public static readonly int MovementSpeed = AnimatorParameters.IdOf(AnimatorNames.MovementSpeed);
    public static readonly int MovementSpeedCorrector = AnimatorParameters.IdOf(AnimatorNames.MoveSpeedCorrector);

    /// <summary>The animator keeps its parameters and layer weights; pending triggers are dropped.</summary>
    public static void SwitchAnimatorController(Animator animator, AnimatorController controller) => animator.Controller = controller;

    /// <summary>Triggers are not saved.</summary>
    public static List<AnimParam> SaveAnimationStates(Animator animator) =>
        [.. animator.Parameters.All.Select(parameter => new AnimParam(parameter.Kind, parameter.Name, parameter.Value))];

    /// <summary>
    /// Writes each value by name, turning the saved float back into its kind: 3 becomes the integer
    /// 3, and any non-zero number becomes true. Parameters absent from the list keep their current
    /// values.
    /// </summary>
    public static void RestoreAnimationState(IEnumerable<AnimParam> saved, Animator animator)
    {
        foreach (var (type, name, data) in saved)
        {
            if (type == AnimatorParameters.Kind.Float) animator.Parameters.SetFloat(name, data);
            else if (type == AnimatorParameters.Kind.Integer) animator.Parameters.SetInteger(name, (int)data);
            else animator.Parameters.SetBoolean(name, data != 0);
        }
    }

    /// <summary>The base layer, which always has full weight, and the upper body.</summary>
    public static float[] SaveLayerWeights(Animator animator) => [1, animator.UpperBodyWeight];

    /// <summary>
    /// Reads only the second entry, as the base layer's weight is fixed; an array with fewer than
    /// two entries throws.
    /// </summary>
    public static void RestoreLayerWeights(Animator animator, float[] weights) => animator.UpperBodyWeight = weights[1];

    public readonly record struct AnimParam(AnimatorParameters.Kind Type, string ParamName, float Data);
}
