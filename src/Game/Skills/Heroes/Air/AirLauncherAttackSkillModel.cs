using Arena.Game.Skills.Heroes.Combo;

namespace Arena.Game.Skills.Heroes.Air;

public sealed class AirLauncherAttackSkillModel : ActiveSkillModel
{
    public AnimatorTriggerInfo JumpPrepareAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>The lift takes as long as this animation.</summary>
    public AnimatorTriggerInfo JumpAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Share of the way up over share of the time. It should end at 1.</summary>
    public Curve JumpCurve { get; set; } = Curve.Linear((0, 0), (1, 1));

    /// <summary>Between the centres. The bodies never overlap, whatever it says.</summary>
    public float DistanceBetweenUnits { get; set; }

    /// <summary>The last one is the finishing attack.</summary>
    public AnimatorTriggerInfo[] AttackAnimations { get; set; } = [];

    /// <summary>Chosen by the number of attack animations played.</summary>
    public AnimatorTriggerInfo[] LandAnimations { get; set; } = [];

    /// <summary>One damage for each hit event, in order.</summary>
    public ComboModel AttackCombo { get; set; } = new();

    /// <summary>A press continues the chain only while the next damage has one of these indexes.</summary>
    public int[] AvailableForContinueAttackIndexes { get; set; } = [0, 1, 2, 4];

    /// <summary>Where the chain may end on a dying enemy. The last entry also serves the combo's last attack.</summary>
    public ContinueAirLauncherHit[] HitsForExit { get; set; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<AirLauncherAttackSkill>(unit, this);
}

/// <param name="AttackIndex">Of the damage that becomes the final hit.</param>
/// <param name="HitIndex">The "Hit" animation in which the enemy falls. The hero's preset must have it too: it gives the fall time.</param>
/// <param name="KnockDownIndex">The animation in which the enemy hits the ground.</param>
public sealed record ContinueAirLauncherHit(int AttackIndex, int HitIndex, int KnockDownIndex);
