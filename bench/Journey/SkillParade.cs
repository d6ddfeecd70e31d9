using Arena.Content.Heroes;
using Arena.Engine.Maths;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;
using Arena.Game.Skills.Motion;
using Arena.Game.Units;
using Arena.Game.Units.Signals;

namespace Arena.Bench.Journey;

/// <summary>
/// Starts each skill of a hero once, as soon as the battle allows it: a robot's buttons alone never get to all of them. For skills that
/// are choosy about their victim, enemies are put where the skills' demos have them. Those that answer blows are left to the crowd.
/// </summary>
internal sealed class SkillParade
{
    private const int FullAttackPower = 100;

    /// <summary>A skill's effects get this long to appear, before a follow-up may break it off.</summary>
    private const double ShortestSkill = 0.6;

    private const double StagingInterval = 0.5;

    /// <summary>The attack on somebody from afar has no demo.</summary>
    private static readonly Vector2 OpenersVictim = new(0, 5);

    private readonly IUnit _hero;
    private readonly IActiveEnemyProvider _enemies;
    // Of skills that are still unused.
    private readonly List<(HashSet<string> Skills, Vector2 Victim)> _scenes;
    private readonly List<IActiveSkill> _unused;
    private double _startTime;
    private double _nextStaging;

    public SkillParade(IUnit hero, HeroDefinition definition, IActiveEnemyProvider enemies)
    {
        (_hero, _enemies) = (hero, enemies);
        _scenes =
        [
            (NamesOf(definition.Abilities().Where(ability => ability is ActiveAbility { IsOpener: true })), OpenersVictim),
            .. definition.Skills.Select(skill => (NamesOf(skill.Abilities()), skill.Demo.Enemies[0])),
        ];
        _unused = [.. hero.CombatManager.ActiveSkills.AllSkills.Where(skill => skill.Enabled)];
        hero.Events.Subscribe<SkillStartSignal>(signal =>
        {
            _unused.Remove(signal.Skill);
            _startTime = hero.World.Clock.Time;
        });
    }

    public IReadOnlyList<IActiveSkill> Unused => _unused;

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
            StageNextScene();
        }
    }

    private static HashSet<string> NamesOf(IEnumerable<Ability> abilities) =>
        [.. abilities.OfType<ActiveAbility>().Select(ability => ability.Model.SkillName)];

    private void StageNextScene()
    {
        _nextStaging = _hero.World.Clock.Time + StagingInterval;
        _scenes.RemoveAll(scene => !_unused.Exists(skill => scene.Skills.Contains(skill.Key)));
        if (_scenes.Count == 0) return;
        var scene = _scenes[0];
        _scenes.RemoveAt(0);
        _scenes.Add(scene);

        var fighting = _enemies.ActiveEnemy.Select(enemy => enemy.Unit).Where(unit => !unit.IsDyingOrDead()).ToList();
        var free = fighting.FindAll(unit => unit.CanUseSkill);
        if (free.Count == 0) return;

        // Weapons get lost during the battle, and one skill needs them.
        var armed = free.FindAll(unit => unit.CanLoseWeapon());
        var victim = _hero.World.Random.Pick(armed.Count > 0 ? armed : free);
        var from = _hero.Body.Transform;

        // Skills for somebody from afar are refused while others are near.
        foreach (var other in fighting.Where(unit => unit != victim)) KeepAway(other, scene.Victim.Length());
        Put(victim, from.Position + from.Right * scene.Victim.X + from.Forward * scene.Victim.Y);
    }

    private void KeepAway(IUnit enemy, float distance)
    {
        var way = (enemy.Body.Position - _hero.Body.Position).Flat();
        if (way.Length() < distance) Put(enemy, _hero.Body.Position + way.NormalizedOrZero() * distance);
    }

    private void Put(IUnit enemy, Vector3 place) =>
        enemy.Body.ForceMoveTo(WallClearance.Confine(_hero.World, _hero.Body.Position, place, radius: 0.6f));
}
