using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Content.Enemies;

/// <summary>
/// When he has had enough, the unit says so and draws back for a swing that no further blow stops: the hero has to dodge it, to use a skill
/// or to throw him down with the end of his combo.
/// </summary>
internal sealed class StrikeBackModel : PatienceModel
{
    /// <summary>It outranks blows.</summary>
    public required AttackSkillModel Answer { get; init; }

    /// <summary>Seconds from one answer to the next.</summary>
    public required float Interval { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit) => new Skill(unit, this);

    private sealed class Skill(IUnit unit, StrikeBackModel model) : PatienceSkill(unit, model)
    {
        private double _nextAnswerTime;

        protected override void EnableOnUnit()
        {
            base.EnableOnUnit();
            Unit.Events.Subscribe<TakeDamageSignal>(FallOver);
        }

        protected override void DisableOnUnit()
        {
            base.DisableOnUnit();
            Unit.Events.Unsubscribe<TakeDamageSignal>(FallOver);
        }

        protected override void LosePatience(DamageObject lastBlow)
        {
            var now = Unit.World.Clock.Time;
            if (now < _nextAnswerTime || lastBlow.HasAttributes(DamageAttributesUtility.KnockDown) || Unit.IsDyingOrDead()) return;
            _nextAnswerTime = now + model.Interval;
            Unit.Animator.CreateAndPlayEffect(BodyEffects.Saying(BodyEffects.FedUp));
            lastBlow.Reactions = new(new ActiveSkillReactionData(model.Answer));
        }

        private void FallOver(TakeDamageSignal hit)
        {
            var isAnswering = Unit.CombatManager.ActiveSkills.ActiveSkill?.Key == model.Answer.SkillName;
            if (!isAnswering || hit.IsInterrupt || !hit.Damage.HasAttributes(DamageAttributesUtility.KnockDown)) return;
            Unit.CombatManager.ReactionManager.InterruptAll();
            Unit.CombatManager.StartReactions(new KnockdownReactionData());
        }
    }
}
