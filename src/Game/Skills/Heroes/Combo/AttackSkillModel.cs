namespace Arena.Game.Skills.Heroes.Combo;

public class AttackSkillModel : ActiveSkillModel
{
    public ComboModel Combo { get; set; } = new();

    /// <summary>Makes a power strike unavailable without a target in range. The combo ignores it.</summary>
    public bool DisableOutOfRangeAttack { get; set; }

    /// <summary>The second blow comes by itself.</summary>
    public bool ContinueFirstAttack { get; set; }

    /// <summary>Seconds to stand after the blow that finishes somebody off.</summary>
    public float FinalAttackDuration { get; set; }

    /// <summary>Each attack turns to the search's best target, which the stick decides, instead of the closest enemy.</summary>
    public bool AimsByStick { get; set; }

    /// <summary>
    /// For a combo with <see cref="AimsByStick"/>, and for a power strike: metres per second towards a target out of reach, until the
    /// hit. 0 stays put.
    /// </summary>
    public float StepUpSpeed { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => unit.Team == UnitType.Player
        ? container.Create<ActiveAttackSkill>(unit, this, Combo)
        : container.Create<BotActiveAttackSkill>(unit, this, Combo);
}
