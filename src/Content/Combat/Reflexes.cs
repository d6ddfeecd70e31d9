using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Content.Combat;

/// <summary>
/// Whoever dodges at the last moment, so that a blow, a shot or a blast misses him, gathers attack power and can dodge again at once.
/// Any other dodge costs some of that power.
/// </summary>
internal sealed class Reflexes : PassiveSkillModel
{
    private const int PowerOfTimelyDodge = 34, PriceOfOthers = 15;

    /// <summary>Seconds from a timely dodge to the attack that it avoids.</summary>
    private const float LastMoment = 0.25f;

    /// <summary>From where he stood: an attack so near was meant for him.</summary>
    private const float Near = 4;

    public override IPassiveSkill CreateSkill(IUnit unit) => new Skill(unit, this);

    private sealed class Skill(IUnit unit, Reflexes model) : AbstractPassiveSkill(unit, model)
    {
        private IActiveSkill? _dodge;
        private IDisposable? _endOfDodge;
        private Vector3 _start;
        private double _startTime;
        private bool _isTimely;

        protected override void EnableOnUnit()
        {
            Unit.Events.Subscribe<SkillStartSignal>(OnSkillStart);
            Unit.Events.Subscribe<AttackMissedSignal>(OnMissed);
            _endOfDodge = Unit.World.Watches.AfterPhysics(() => _dodge?.Status == SkillStatus.Running, OnDodge, Unit.Body.Transform);
        }

        protected override void DisableOnUnit()
        {
            Unit.Events.Unsubscribe<SkillStartSignal>(OnSkillStart);
            Unit.Events.Unsubscribe<AttackMissedSignal>(OnMissed);
            _endOfDodge?.Dispose();
        }

        /// <summary>What he does by himself, without a button, earns and costs nothing.</summary>
        private void OnSkillStart(SkillStartSignal start)
        {
            if (start.Skill is { Family: Controls.Evade, UseTrigger: not ButtonState.None })
                (_dodge, _start, _startTime, _isTimely) = (start.Skill, Unit.Body.Position, Unit.World.Clock.Time, false);
        }

        private void OnMissed(AttackMissedSignal attack)
        {
            if (_dodge is null || _isTimely || Unit.World.Clock.Time >= _startTime + LastMoment) return;

            // Whoever dives through a pool of poison escapes nothing.
            if (attack.Damage.HasAttributes(DamageChains.Poisonous) || Vector3.Distance(attack.Place, _start) >= Near) return;
            _isTimely = true;
            Unit.State.ReceiveAttackPower(PowerOfTimelyDodge);
            Unit.Animator.CreateAndPlayEffect(BodyEffects.Saying(BodyEffects.Dodged, follows: true));
        }

        private void OnDodge(bool isRunning)
        {
            if (isRunning || _dodge is null) return;
            if (_isTimely) _dodge.Reset();
            else Unit.State.SpendAttackPower(PriceOfOthers);
        }
    }
}
