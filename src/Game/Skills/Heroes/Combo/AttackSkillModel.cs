namespace Arena.Game.Skills.Heroes.Combo;

public class AttackSkillModel : ActiveSkillModel
{
    public ComboModel Combo { get; set; } = new();

    /// <summary>For skills that strike nobody out of their range: without somebody to hit they are not available.</summary>
    public bool DisableOutOfRangeAttack { get; set; }

    /// <summary>The second blow comes by itself.</summary>
    public bool ContinueFirstAttack { get; set; }

    /// <summary>Seconds to stand after the blow that finishes somebody off.</summary>
    public float FinalAttackDuration { get; set; }

    /// <summary>Seconds from a hit until the next blow may break off the rest of the clip. 0 plays every clip to its end.</summary>
    public float FollowThrough { get; set; }

    /// <summary>In metres per second, towards somebody who stands out of reach while a blow is under way. 0 stays put.</summary>
    public float StepUpSpeed { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container)
    {
        container.Instance(this);
        container.Instance(Combo);
        container.Instance(unit).As<IUnit>();
        return unit.Team == UnitType.Player ? container.Create<ActiveAttackSkill>() : container.Create<BotActiveAttackSkill>();
    }
}
