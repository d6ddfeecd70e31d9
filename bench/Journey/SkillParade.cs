using Arena.Content.Heroes;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;
using Arena.Game.Skills.Motion;
using Arena.Game.Units;
using Arena.Game.Units.Signals;

namespace Arena.Bench.Journey;

/// <summary>
/// Starts each skill of a hero once, as soon as the battle allows it: a robot's buttons alone never get to all of them. For skills that
/// are choosy about their victim, enemies are put where the skills' demos have them.
/// </summary>
internal sealed class SkillParade
{
    private const int FullAttackPower = 100;

    /// <summary>A skill's effects get this long to appear, before a follow-up may break it off.</summary>
    private const double ShortestSkill = 0.6;

    private const double StagingInterval = 0.5;

    private readonly IUnit _hero;
    private readonly IActiveEnemyProvider _enemies;
    private readonly Queue<SkillDemo> _demos;
    private readonly List<IActiveSkill> _unused;
    private double _startTime;
    private double _nextStaging;

    public SkillParade(IUnit hero, HeroDefinition definition, IActiveEnemyProvider enemies)
    {
        (_hero, _enemies, _demos) = (hero, enemies, new(definition.Skills.Select(skill => skill.Demo)));
        _unused = [.. hero.CombatManager.ActiveSkills.AllSkills.Where(skill => skill.Enabled)];
        hero.Events.Subscribe<SkillStartSignal>(signal =>
        {
            if (_unused.Remove(signal.Skill)) UsedCount++;
            _startTime = hero.World.Clock.Time;
        });
    }

    public IReadOnlyList<IActiveSkill> Unused => _unused;
    public int UsedCount { get; private set; }

    public void Act()
    {
        if (_unused.Count == 0) return;
        if (_unused.Exists(static skill => skill.Family == SkillFamilies.Ultimate)) _hero.State.InitAttackPower(FullAttackPower);
        var running = _hero.CombatManager.ActiveSkills.ActiveSkill;
        var isFree = running is null
            ? _hero.CanUseSkill
            : running.Family == SkillFamilies.Attack && _hero.World.Clock.Time - _startTime > ShortestSkill;
        if (!isFree) return;
        if (_unused.Find(static skill => skill.Enabled && skill.IsAvailable()) is { } next)
        {
            running?.Interrupt();
            next.Use();
        }
        else if (_hero.World.Clock.Time >= _nextStaging)
        {
            StageNextDemo();
        }
    }

    private void StageNextDemo()
    {
        _nextStaging = _hero.World.Clock.Time + StagingInterval;
        var demo = _demos.Dequeue();
        _demos.Enqueue(demo);
        var free = _enemies.ActiveEnemy.Select(enemy => enemy.Unit).Where(unit => unit.CanUseSkill).ToList();
        if (free.Count == 0) return;

        // Weapons get lost during the battle, and one skill needs them.
        var armed = free.FindAll(unit => unit.CanLoseWeapon());
        var victim = _hero.World.Random.Pick(armed.Count > 0 ? armed : free);
        var (from, offset) = (_hero.Body.Transform, demo.Enemies[0]);
        var place = from.Position + from.Right * offset.X + from.Forward * offset.Y;
        victim.Body.ForceMoveTo(WallClearance.Confine(_hero.World, from.Position, place, radius: 0.6f));
    }
}
