namespace Arena.Game.Units.Movement;

/// <summary>A leap to a target that ends in a strike.</summary>
public sealed class JumpData
{
    public JumpData()
    {
    }

    /// <summary>The copy has its own damage. Triggers and curves are immutable and stay shared.</summary>
    public JumpData(JumpData source)
    {
        JumpPrepareTrigger = source.JumpPrepareTrigger;
        JumpTrigger = source.JumpTrigger;
        JumpDamageTrigger = source.JumpDamageTrigger;
        DamageAnimationTimeScale = source.DamageAnimationTimeScale;
        JumpAceleration = source.JumpAceleration;
        StrikeDamage = new(source.StrikeDamage);
        JumpHeight = source.JumpHeight;
        JumpCurve = source.JumpCurve;
        JumpMaxHeightFunction = source.JumpMaxHeightFunction;
    }

    public AnimatorTriggerInfo JumpPrepareTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>The leap takes as long as this animation.</summary>
    public AnimatorTriggerInfo JumpTrigger { get; set; } = AnimatorTriggerInfo.None;

    public AnimatorTriggerInfo JumpDamageTrigger { get; set; } = AnimatorTriggerInfo.None;
    public float DamageAnimationTimeScale { get; set; } = 0.9f;

    /// <summary>Eases the way over the ground.</summary>
    public Curve JumpAceleration { get; set; } = Curve.Linear((0, 0), (1, 1));

    public DamageObject StrikeDamage { get; set; } = new();
    public float JumpHeight { get; set; }

    /// <summary>Eases the height.</summary>
    public Curve JumpCurve { get; set; } = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));

    /// <summary>Share of the height over the distance to the target.</summary>
    public Curve JumpMaxHeightFunction { get; set; } = Curve.Constant(1);
}
