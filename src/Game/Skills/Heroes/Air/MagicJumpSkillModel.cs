using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Air;

public sealed class MagicJumpSkillModel : ActiveSkillModel
{
    /// <summary>World height of the flight; for a jump on the spot, the height above the hero.</summary>
    public float MaxHeight { get; set; }

    /// <summary>Only for the jump on the spot.</summary>
    public Curve HeightCurve { get; set; } = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));

    public AnimatorTriggerInfo JumpBeginAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>The flight takes its duration times <see cref="FlyAnimationDurationMultiplier"/>.</summary>
    public AnimatorTriggerInfo FlyAnimation { get; set; } = AnimatorTriggerInfo.None;

    public float FlyAnimationDurationMultiplier { get; set; } = 1;

    // Rising, hanging and descending, as shares of the flight that add up to 1.
    public float JumpAnimationFactor { get; set; }
    public float InAirAnimationFactor { get; set; }
    public float LandAnimationFactor { get; set; }

    /// <summary>Share of the flight after which the aim marker shows. Less than 1.</summary>
    public float ShowAimDelay { get; set; }

    public AnimatorTriggerInfo LandAnimation { get; set; } = AnimatorTriggerInfo.None;
    public DamageObject LandAttack { get; set; } = new();
    public Vector3 AimScale { get; set; } = Vector3.One;
    public Color AimColor { get; set; } = Color.White;
    public string LandEffect { get; set; } = "DustEffectLand";

    internal MagicJumpSettings Flight => new()
    {
        MaxHeight = MaxHeight,
        JumpAnimationFactor = JumpAnimationFactor,
        InAirAnimationFactor = InAirAnimationFactor,
        LandAnimationFactor = LandAnimationFactor,
        ShowAimDelay = ShowAimDelay,
        AimScale = AimScale,
        AimColor = AimColor,
    };

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<MagicJumpSkill>(unit, this);
}
