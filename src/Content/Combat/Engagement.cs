using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Content.Combat;

/// <summary>
/// Whoever uses the attack button on an enemy within his reach is engaged for a few seconds. At a hero who isn't, others leap. He gets the
/// same time after such a leap, after any hit that he takes, when the first enemy comes, and after an ultimate or a finisher, whose victims
/// lie far away.
/// </summary>
internal sealed class Engagement : PassiveSkillModel
{
    private const float Seconds = 5;

    private static readonly UnitAttribute Engaged = new(nameof(Engaged));

    /// <summary>A leap engages him only after the next physics step, and somebody else may want to leap before that.</summary>
    public static IUnitCondition Missing { get; } = new UnitAndCondition(
        new UnitAttributesCondition(new AttributesCondition(Engaged, AttributeConditionOperator.Excluded)), new NotLeaptAt());

    private static string LeapAtRunaway => field ??= FlyingKick.AtRunaway().SkillName;

    public override IPassiveSkill CreateSkill(IUnit unit) => new Skill(unit, this);

    private static bool IsLeaptAt(IUnit hero)
    {
        var enemies = hero.CombatManager.EnemyAround;
        for (var i = 0; i < enemies.Count; i++)
            if (enemies[i].IsAlive() && enemies[i].CombatManager.ActiveSkills.ActiveSkill?.Key == LeapAtRunaway)
                return true;
        return false;
    }

    private sealed class NotLeaptAt : IUnitCondition
    {
        public bool IsPassed(IUnit hero) => !IsLeaptAt(hero);
    }

    private sealed class Skill(IUnit unit, Engagement model) : AbstractPassiveSkill(unit, model)
    {
        private readonly AddAttributesModel _engaged = new() { Key = "engaged", Duration = Seconds, Attributes = [Engaged] };
        private readonly IUnitCondition _isOutOfReach = new NobodyWithin(Combos.HeroReach);

        private IDisposable? _watch;

        protected override void EnableOnUnit()
        {
            var combat = Unit.CombatManager;
            Unit.Events.Subscribe<SkillStartSignal>(OnSkillStart);
            Unit.Events.Subscribe<TakeDamageSignal>(Engage);
            _watch = Unit.World.Watches.AfterPhysics(
                () => (combat.EnemyAround.Count > 0, combat.ActiveSkills.ActiveSkill?.Family == SkillFamilies.Ultimate, IsLeaptAt(Unit)),
                _ => Engage(), Unit.Body.Transform);
        }

        protected override void DisableOnUnit()
        {
            Unit.Events.Unsubscribe<SkillStartSignal>(OnSkillStart);
            Unit.Events.Unsubscribe<TakeDamageSignal>(Engage);
            _watch?.Dispose();
        }

        private void OnSkillStart(SkillStartSignal start)
        {
            if (start.Skill.Family == SkillFamilies.Attack && !_isOutOfReach.IsPassed(Unit)) Engage();
        }

        private void Engage() => Unit.CombatManager.PassiveSkills.Add(_engaged);
    }
}
