using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Content.Combat;

/// <summary>
/// Whoever has used the attack button on an enemy within his reach is engaged for a few seconds. At a hero who isn't, others leap.
/// </summary>
internal sealed class Engagement : PassiveSkillModel
{
    private const float Seconds = 5;

    private static readonly UnitAttribute Engaged = new(nameof(Engaged));

    public static IUnitCondition Missing { get; } =
        new UnitAttributesCondition(new AttributesCondition(Engaged, AttributeConditionOperator.Excluded));

    public override IPassiveSkill CreateSkill(IUnit unit) => new Skill(unit, this);

    private sealed class Skill(IUnit unit, Engagement model) : AbstractPassiveSkill(unit, model)
    {
        private readonly AddAttributesModel _engaged = new() { Key = "engaged", Duration = Seconds, Attributes = [Engaged] };
        private readonly IUnitCondition _isOutOfReach = new NobodyWithin(Combos.HeroReach);

        protected override void EnableOnUnit() => Unit.Events.Subscribe<SkillStartSignal>(Engage);
        protected override void DisableOnUnit() => Unit.Events.Unsubscribe<SkillStartSignal>(Engage);

        private void Engage(SkillStartSignal start)
        {
            if (start.Skill.Family == SkillFamilies.Attack && !_isOutOfReach.IsPassed(Unit)) Unit.CombatManager.PassiveSkills.Add(_engaged);
        }
    }
}
