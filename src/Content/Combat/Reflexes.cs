using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Heroes.Melee;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Signals;

namespace Arena.Content.Combat;

/// <summary>
/// What becomes of a dodge. Whoever dodges at the last moment, so that the blow or the shot passes him, gathers attack power and can dodge
/// again at once. Whoever dodges though nobody threatens him is fair game as soon as he can dodge again, so that he can still save himself.
/// </summary>
internal sealed class Reflexes : PassiveSkillModel
{
    private const int PowerOfTimelyDodge = 20;
    private const float SecondsOfNerves = 3;

    /// <summary>From centre to centre: a blow so near was meant for him.</summary>
    private const float Near = 3.5f;

    /// <summary>Seconds from a timely dodge to the blow that it avoids.</summary>
    private const float LastMoment = 0.25f;

    /// <summary>From centre to centre: somebody who charges would have run into him.</summary>
    private const float Touch = 1.8f;

    /// <summary>From the dodge that made a marksman miss to his shot.</summary>
    private const float ShotDelay = 0.6f;

    /// <summary>So long after an attack a dodge may still answer it: the player needs time to react, and a bottle to land.</summary>
    private const float ReactionTime = 0.6f, FlightTime = 2;

    private static readonly UnitAttribute Nervous = new(nameof(Nervous));

    public static IUnitCondition IsNervous { get; } =
        new UnitAttributesCondition(new AttributesCondition(Nervous, AttributeConditionOperator.Included));

    public override IPassiveSkill CreateSkill(IUnit unit) => new Skill(unit, this);

    private sealed class Skill(IUnit unit, Reflexes model) : AbstractPassiveSkill(unit, model)
    {
        private readonly AddAttributesModel _nervous = new() { Key = "nervous", Duration = SecondsOfNerves, Attributes = [Nervous] };
        private readonly List<WatchedEnemy> _watched = [];
        private readonly List<IDisposable> _watches = [];
        private float _threat;
        private double _threatenedUntil;
        private IActiveSkill? _dodge;
        private double _dodgeTime;
        private bool _isTimely;
        private bool _isVain;

        private double Now => Unit.World.Clock.Time;

        protected override void EnableOnUnit()
        {
            Unit.Events.Subscribe<SkillStartSignal>(OnSkillStart);
            Unit.Events.Subscribe<TakeDamageSignal>(CalmDown);
            Watch(FindThreat, OnThreat);
            Watch(() => _dodge?.Status, _ => TryGiveBack());
            Watch(() => _isVain && _dodge is { Status: not SkillStatus.Running, Cooldown: <= 0 }, LoseNerve);
            Watch(IsPassedByCharge, OnCharge);
        }

        protected override void DisableOnUnit()
        {
            Unit.Events.Unsubscribe<SkillStartSignal>(OnSkillStart);
            Unit.Events.Unsubscribe<TakeDamageSignal>(CalmDown);
            foreach (var watch in _watches) watch.Dispose();
            _watches.Clear();
            LookAway();
        }

        private void Watch<T>(Func<T> find, Action<T> onChange) =>
            _watches.Add(Unit.World.Watches.AfterPhysics(find, onChange, Unit.Body.Transform));

        private void OnSkillStart(SkillStartSignal start)
        {
            if (start.Skill.Family != Controls.Evade) return;
            _isVain = _threat == 0 && Now > _threatenedUntil && !IsAnybodyAboutToStrike();
            LookAway();
            (_dodge, _dodgeTime, _isTimely) = (start.Skill, Now, false);
            foreach (var enemy in Unit.CombatManager.EnemyAround) _watched.Add(new(enemy, Notice));
        }

        private void Notice(IUnit enemy, string called)
        {
            var isDodged = called switch
            {
                AnimatorEventsConfig.CHECK_FOR_HIT =>
                    _dodge!.Status == SkillStatus.Running && Now < _dodgeTime + LastMoment && IsNear(enemy),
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
                    && UnitUtils.DistanceBetweenCenters(Unit, enemy) < Touch)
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
            CalmDown();
            TryGiveBack();
            Unit.State.ReceiveAttackPower(PowerOfTimelyDodge);
            Unit.Animator.CreateAndPlayEffect(BodyEffects.Saying(BodyEffects.Missed));
        }

        private void LoseNerve(bool isDue)
        {
            if (isDue) Unit.CombatManager.PassiveSkills.Add(_nervous);
        }

        /// <summary>One leap is enough, whether it has hit or missed.</summary>
        private void CalmDown()
        {
            _isVain = false;
            Unit.CombatManager.PassiveSkills.Remove(_nervous);
        }

        /// <summary>Not in the middle of it: what has never been used isn't running.</summary>
        private void TryGiveBack()
        {
            if (_isTimely && _dodge!.Status != SkillStatus.Running) _dodge.Reset();
        }

        /// <summary>Returns for how long a dodge will still answer what enemies are doing, or 0 if they are doing nothing.</summary>
        private float FindThreat()
        {
            var (enemies, longest) = (Unit.CombatManager.EnemyAround, 0f);
            for (var i = 0; i < enemies.Count; i++)
                if (enemies[i].IsAlive() && enemies[i].CombatManager.ActiveSkills.ActiveSkill is { } skill
                    && (skill.IsRange || UnitUtils.DistanceBetweenCenters(Unit, enemies[i]) < Math.Max(Near, skill.UsageRange.Y)))
                    longest = Math.Max(longest, skill.IsRange ? FlightTime : ReactionTime);
            return longest;
        }

        /// <summary>Whoever is marked may be dodged, even if the player was too early.</summary>
        private bool IsAnybodyAboutToStrike()
        {
            foreach (var enemy in Unit.CombatManager.EnemyAround)
                if (IsNear(enemy) && enemy.Body.Transform.Object.Get<EnemyController>()?.Bot.HasToken.Value == true)
                    return true;
            return false;
        }

        private bool IsNear(IUnit enemy) => UnitUtils.DistanceBetweenCenters(Unit, enemy) < Near;

        private void OnThreat(float threat)
        {
            _threatenedUntil = Math.Max(_threatenedUntil, Now + _threat);
            _threat = threat;
        }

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
