using Arena.Content.Arenas;
using Arena.Engine.Scenery;
using Arena.Game.Combat.Damage;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Loot;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Levels;

/// <summary>Enemies with their authored behaviour trees.</summary>
public class EnemyBehaviourTests
{
    private const int Second = 60;

    private readonly Fight _fight = new("Lynx");

    public static TheoryData<string> MeleeEnemies =>
        [.. EnemyList.All.Where(enemy => enemy.Type == EnemyType.Melee).Select(enemy => enemy.Figure.Name)];

    private IUnit Hero => _fight.Hero;

    [Fact]
    public void Only_living_enemies_cheer_when_the_hero_dies()
    {
        var living = Add(Thug.First, ahead: 6).Unit;
        var killed = Add(Thug.First, ahead: 3).Unit;
        _fight.Step(10);
        Hero.CombatManager.SendDamage(HitBy(Hero, Hits.Finisher(Move.Jab, 1000)), [killed]);
        _fight.Step(Second / 2);
        Hero.TakeHit(Hits.Light(Move.Jab, 1000));

        var cheering = new HashSet<IUnit>();
        for (var frame = 0; frame < 4 * Second; frame++)
        {
            _fight.Step();
            cheering.UnionWith(new[] { living, killed }.Where(enemy => ClipOf(enemy) == Move.Victory));
        }

        Assert.Equal([living], cheering);
    }

    [Fact]
    public void An_enemy_who_cannot_reach_the_hero_gives_his_token_back()
    {
        var enemy = Add(Thug.First, ahead: 6);
        var place = enemy.Transform.Position;
        var (held, longest) = (0, 0);
        for (var frame = 0; frame < 15 * Second; frame++)
        {
            enemy.Transform.Position = place;
            _fight.Step();
            held = enemy.Bot.HasToken.Value ? held + 1 : 0;
            longest = Math.Max(longest, held);
        }

        Assert.InRange(longest, Second, 6 * Second);
    }

    [Fact]
    public void An_enemy_killed_by_a_knock_down_at_a_gate_stays_inside_and_drops_his_coins()
    {
        var gate = ArenaList.Named("rooftop").Entrances[0];
        Hero.Body.Transform.Position = gate.Point(-2);
        var enemy = _fight.AddThinkingEnemy(Thug.First, gate.Point(-0.6f)).Unit;
        _fight.Step(2);
        Hero.CombatManager.SendDamage(HitBy(Hero, Hits.Finisher(Move.Jab, 1000)), [enemy]);

        var hasDropped = false;
        for (var frame = 0; frame < 3 * Second; frame++)
        {
            _fight.Step();
            hasDropped |= _fight.World.Objects.Find<WorldLoot>() is not null;
        }

        Assert.InRange(MathF.Max(MathF.Abs(enemy.Body.Position.X), MathF.Abs(enemy.Body.Position.Z)), 0, ArenaScenery.HalfWidth);
        Assert.True(hasDropped);
    }

    [Fact]
    public void Plain_combos_do_not_keep_a_brute_from_striking_back()
    {
        var brute = Add(Brute.First, ahead: 1.5f).Unit;
        var (idle, longest) = (0, 0);
        for (var frame = 0; frame < 25 * Second; frame++)
        {
            if (frame % 12 == 0) _fight.Player.Hold(Key.MouseLeft);
            else _fight.Player.Release(Key.MouseLeft);

            // The hero stays at him, and neither of them dies.
            var way = (brute.Body.Position - Hero.Body.Position).Flat();
            if (way.Length() > 2) Hero.Body.MoveTo(Hero.Body.Position + way * 0.05f);
            brute.State.ReceiveHealth(100);
            Hero.State.ReceiveHealth(100);
            _fight.Step();
            idle = brute.CombatManager.ActiveSkills.HasActive ? 0 : idle + 1;
            longest = Math.Max(longest, idle);
        }

        Assert.InRange(longest, Second, 8 * Second);
    }

    [Fact]
    public void Two_brutes_leave_the_hero_time_to_get_up_between_their_blows()
    {
        var hits = new List<double>();
        Hero.Events.Subscribe<TakeDamageSignal>(_ => hits.Add(_fight.World.Clock.Time));
        Add(Brute.Second, ahead: 1.5f);
        Add(Brute.Second, ahead: -1.5f);
        for (var second = 0; second < 25; second++)
        {
            Hero.State.ReceiveHealth(100);
            _fight.Step(Second);
        }

        Assert.InRange(hits.Count, 4, 9);
        Assert.All(hits.Zip(hits.Skip(1), (last, next) => next - last), pause => Assert.InRange(pause, 2.5, 8));
    }

    /// <summary>He chooses from where he strikes, so he must choose well.</summary>
    [Theory]
    [MemberData(nameof(MeleeEnemies))]
    public void Every_attack_of_a_melee_enemy_hits_a_hero_who_stands_still(string name)
    {
        var enemy = Add(EnemyList.All.First(kind => kind.Figure.Name == name), ahead: 6).Unit;
        for (var attack = 0; attack < 8; attack++)
        {
            StepUntil(() => Running() == SkillFamilies.Attack);
            var key = enemy.CombatManager.ActiveSkills.ActiveSkill!.Key;

            // Nothing hits him while he gets up from the last one.
            Hero.CombatManager.ReactionManager.InterruptAll();
            Hero.State.ReceiveHealth(1000);
            var health = Hero.State.Health.Value;
            StepUntil(() => Running() != SkillFamilies.Attack);
            var gap = UnitUtils.DistanceBetweenColliders(enemy, Hero);
            Assert.True(Hero.State.Health.Value < health, $"{key} ends {gap:0.0} m before him.");
        }

        string? Running() => enemy.CombatManager.ActiveSkills.ActiveSkill?.Family;

        void StepUntil(Func<bool> condition)
        {
            for (var frame = 0; !condition(); frame++)
            {
                Assert.True(frame < 15 * Second, "He does nothing.");
                _fight.Step();
            }
        }
    }

    private static string? ClipOf(IUnit unit) => unit.Animator.SkinTransform.Object.Require<Animator>().Move?.Name;

    private static DamageObject HitBy(IUnit attacker, DamageObject hit)
    {
        hit.TemporaryData.Inflictor = attacker;
        return hit;
    }

    private EnemyController Add(EnemyDefinition kind, float ahead) =>
        _fight.AddThinkingEnemy(kind, Hero.Body.Position + Hero.Body.Forward * ahead);
}
