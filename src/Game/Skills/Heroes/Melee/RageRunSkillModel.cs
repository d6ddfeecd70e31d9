namespace Arena.Game.Skills.Heroes.Melee;

public sealed class RageRunSkillModel : ActiveSkillModel
{
    /// <summary>For the running hit box and for the hit events of the clips.</summary>
    public DamageObject LongAttack { get; set; } = new();

    /// <summary>Seconds that the hero runs on, harmless, after passing the target.</summary>
    public float RunAfterHitDuration { get; set; } = 1;

    /// <summary>Seconds after which the run ends even though the target is still ahead.</summary>
    public float MaxRunDuration { get; set; } = 3;

    public AnimatorTriggerInfo BeginAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>A loop whose root motion carries the hero.</summary>
    public AnimatorTriggerInfo RunAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Metres per second of steering along the world's z axis, without collision.</summary>
    public float AxisZSpeed { get; set; }

    public AnimatorTriggerInfo TurnAnimation { get; set; } = AnimatorTriggerInfo.None;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<RageRunSkill>(unit, this);
}
