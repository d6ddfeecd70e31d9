using Arena.Game.Skills.Heroes.Melee;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Signals;

namespace Arena.Content.Combat;

/// <summary>
/// What becomes of a dodge. Whoever dodges at the last moment, so that the blow or the shot passes him, gathers attack power and can dodge
/// again at once. Any other dodge costs some of that power.
/// </summary>
internal sealed class Reflexes : PassiveSkillModel
{
    private const int PowerOfTimelyDodge = 34, PriceOfOthers = 9;

    /// <summary>From centre to centre: a blow so near was meant for him.</summary>
    private const float Near = 3.5f;

    /// <summary>Seconds from a timely dodge to the blow that it avoids.</summary>
    private const float LastMoment = 0.25f;

    /// <summary>From centre to centre: somebody who charges would have run into him.</summary>
    private const float Touch = 1.8f;

    /// <summary>From the dodge that made a marksman miss to his shot.</summary>
    private const float ShotDelay = 0.6f;

    public override IPassiveSkill CreateSkill(IUnit unit) => new Skill(unit, this);

    private sealed class Skill(IUnit unit, Reflexes model) : AbstractPassiveSkill(unit, model)
    {
        private readonly List<WatchedEnemy> _watched = [];
        private readonly List<IDisposable> _watches = [];
        private IActiveSkill? _dodge;
        private double _dodgeTime;
        private bool _isTimely;

        private double Now => Unit.World.Clock.Time;

        protected override void EnableOnUnit()
        {
            Unit.Events.Subscribe<SkillStartSignal>(OnSkillStart);
            Watch(() => _dodge?.Status == SkillStatus.Running, OnDodge);
            Watch(IsPassedByCharge, OnCharge);
        }

        protected override void DisableOnUnit()
        {
            Unit.Events.Unsubscribe<SkillStartSignal>(OnSkillStart);
            foreach (var watch in _watches) watch.Dispose();
            _watches.Clear();
            LookAway();
        }

        private void Watch<T>(Func<T> find, Action<T> onChange) =>
            _watches.Add(Unit.World.Watches.AfterPhysics(find, onChange, Unit.Body.Transform));

        private void OnSkillStart(SkillStartSignal start)
        {
            if (start.Skill.Family != Controls.Evade) return;
            LookAway();
            (_dodge, _dodgeTime, _isTimely) = (start.Skill, Now, false);
            foreach (var enemy in Unit.CombatManager.EnemyAround) _watched.Add(new(enemy, Notice));
        }

        private void Notice(IUnit enemy, string called)
        {
            var isDodged = called switch
            {
                AnimatorEventsConfig.CHECK_FOR_HIT =>
                    _dodge!.Status == SkillStatus.Running && Now < _dodgeTime + LastMoment && IsWithin(Near, enemy),
                AnimatorEventsConfig.SHOOT => Now < _dodgeTime + ShotDelay,
                _ => false,
            };
            if (isDodged && enemy.CombatManager.ActiveSkills.HasActive) Praise();
        }

        /// <summary>A charge has no moment at which it hits.</summary>
        private bool IsPassedByCharge()
        {
            for (var i = 0; i < _watched.Count; i++)
                if (_watched[i].Enemy is var enemy && enemy.IsAlive() && enemy.CombatManager.ActiveSkills.ActiveSkill is RageRunSkill
                    && IsWithin(Touch, enemy))
                    return _dodge!.Status == SkillStatus.Running;
            return false;
        }

        private void OnCharge(bool isPassed)
        {
            if (isPassed) Praise();
        }

        private void Praise()
        {
            LookAway();
            _isTimely = true;
            TryGiveBack();
            Unit.State.ReceiveAttackPower(PowerOfTimelyDodge);
            Unit.Animator.CreateAndPlayEffect(BodyEffects.Saying(BodyEffects.Missed));
        }

        private void OnDodge(bool isRunning)
        {
            if (isRunning || _dodge is null) return;
            TryGiveBack();
            if (!_isTimely) Unit.State.SpendAttackPower(PriceOfOthers);
        }

        /// <summary>Not in the middle of it: what has never been used isn't running.</summary>
        private void TryGiveBack()
        {
            if (_isTimely && _dodge!.Status != SkillStatus.Running) _dodge.Reset();
        }

        private bool IsWithin(float distance, IUnit enemy) => UnitUtils.DistanceBetweenCenters(Unit, enemy) < distance;

        private void LookAway()
        {
            foreach (var enemy in _watched) enemy.Dispose();
            _watched.Clear();
        }
    }

    private sealed class WatchedEnemy : IDisposable
    {
        private readonly Action<string> _listener;

        public WatchedEnemy(IUnit enemy, Action<IUnit, string> notice)
        {
            (Enemy, _listener) = (enemy, called => notice(enemy, called));
            enemy.Animator.RegisterAnimatorEvent(_listener);
        }

        public IUnit Enemy { get; }

        public void Dispose()
        {
            if (Enemy.IsAlive()) Enemy.Animator.UnregisterAnimatorEvent(_listener);
        }
    }
}
