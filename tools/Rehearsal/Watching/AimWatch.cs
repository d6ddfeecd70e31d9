using Arena.Game.Combat.Damage;
using Arena.Game.Foundation.Input;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;
using Arena.Game.Units.Attributes;
using Arena.Game.Units.Signals;
using Arena.Game.Units.Stats;

namespace Arena.Rehearsal.Watching;

/// <summary>
/// Whether the hero's skills hit somebody: those of his gadget, power and ultimate, and what a hold of the attack button starts. Uses
/// that were broken off or dodged don't count.
/// </summary>
public sealed class AimWatch
{
    /// <summary>Shots, grenades and gas get this long after the end of their skill.</summary>
    private const float LongestFlight = 3;

    private readonly IUnit _hero;
    private readonly IActiveEnemyProvider _enemies;
    private readonly Dictionary<IUnit, LastHitData?> _lastHits = [];
    private readonly List<Use> _open = [];
    private readonly List<string> _uses = [];
    private readonly List<string> _misses = [];

    public AimWatch(PlayedBattle battle)
    {
        _hero = battle.Hero!;
        _enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>();
        _hero.Events.Subscribe<SkillStartSignal>(signal => Begin(signal.Skill));
        battle.Stepped += Look;
    }

    /// <summary>Each use by the name of its skill.</summary>
    public IReadOnlyList<string> Uses => _uses;

    /// <summary>Those that hit nobody.</summary>
    public IReadOnlyList<string> Misses => _misses;

    private double Now => _hero.World.Clock.Time;

    /// <summary>One skill may start another, and says so only when the other runs already. Together they are one use.</summary>
    private void Begin(IActiveSkill skill)
    {
        if (!IsMeantToHit(skill)) return;
        var whole = _open.FindLast(use => use.Family == skill.Family && (use.StartTime == Now || skill.UseTrigger == ButtonState.None));
        if (whole is null) _open.Add(new(skill, Now));
        else whole.Skills.Add(skill);
    }

    private static bool IsMeantToHit(IActiveSkill skill) =>
        skill.Family is Controls.Gadget or Controls.Power or SkillFamilies.Ultimate
        || (skill.Family == SkillFamilies.Attack && skill.UseTrigger == ButtonState.HOLD);

    private void Look()
    {
        for (var i = 0; i < _enemies.ActiveEnemy.Count; i++) _lastHits.TryAdd(_enemies.ActiveEnemy[i].Unit, null);
        foreach (var (enemy, known) in _lastHits)
        {
            if (enemy.Stats.LastHit is { } hit && hit != known)
            {
                _lastHits[enemy] = hit;
                Credit(hit.Damage.TemporaryData);
            }

            if (!enemy.IsAlive()) _lastHits.Remove(enemy);
        }

        for (var i = _open.Count - 1; i >= 0; i--) Follow(_open[i]);
    }

    /// <summary>Gas doesn't say which skill it comes from.</summary>
    private void Credit(DamageTemporaryData hit)
    {
        if (hit.Inflictor != _hero) return;
        foreach (var use in _open) use.HasHit |= hit.Skill is null || use.Skills.Contains(hit.Skill);
    }

    private void Follow(Use use)
    {
        if (use.Skills.Exists(static skill => skill.Status == SkillStatus.Running)) use.EndTime = Now;
        var isOver = Now > use.EndTime + LongestFlight;
        if (!use.HasHit && !isOver && !use.Skills.Exists(IsForgiven)) return;
        _open.Remove(use);
        if (use.HasHit || isOver) _uses.Add(use.Name);
        if (!use.HasHit && isOver) _misses.Add(use.Name);
    }

    private static bool IsForgiven(IActiveSkill skill) => skill.Status == SkillStatus.Failed
        || (skill.Target is UnitSkillTarget { Unit: var target } && target.IsAlive()
            && target.State.Attributes.Has(UnitAttributesUtility.Evading));

    private sealed class Use(IActiveSkill skill, double now)
    {
        public List<IActiveSkill> Skills { get; } = [skill];
        public double StartTime { get; } = now;
        public double EndTime { get; set; } = now;
        public bool HasHit { get; set; }
        public string Family => skill.Family;

        /// <summary>Of what a launcher has started, rather than of the launcher.</summary>
        public string Name => (Skills.Find(static part => part.UseTrigger == ButtonState.None) ?? skill).ShortName();
    }
}
