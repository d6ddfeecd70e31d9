/*
 * Throws a hero with all skills into bouts of random presses against random enemies and crates,
 * then checks that nothing is left in a wrong state. Brawl sets up and plays a bout, Settle waits
 * for the units to recover, and FindFault words what is still wrong. One fight serves all bouts of
 * a hero, so damage done to his state in one bout shows in the next. Chance comes from the world's
 * own random source, which is what lets a brawl repeat.
 */
using Arena.Content.Demonstrations;
using Arena.Engine.Scenery;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Skills;

/// <summary>
/// Random buttons with the whole skill tree, against enemies who fight back. Here skills interrupt each other and meet victims who are
/// in the middle of something else, which the table of single skills never stages.
/// </summary>
public class BrawlTests
{
    private const int Second = 60;

    /// <summary>Raise it to hunt for rare faults: some showed once in a hundred bouts.</summary>
    private const int Bouts = 6;

    private static readonly string[] Buttons =
        [SkillFamilies.Attack, Controls.Evade, Controls.Gadget, Controls.Power, SkillFamilies.Ultimate, SkillFamilies.Interaction];

    private static readonly Key[] Directions = [Key.W, Key.A, Key.S, Key.D];

    public static TheoryData<string> Heroes => [.. HeroList.All.Select(hero => hero.Figure.Name)];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void After_any_brawl_everybody_is_restored_and_inside_the_arena(string hero)
    {
        var fight = WithAllSkills(hero);
        var started = new List<string>();
        fight.Hero.Events.Subscribe<SkillStartSignal>(signal => started.Add(signal.Skill.Key));
        for (var bout = 0; bout < Bouts; bout++)
        {
            // The list then names only this bout's skills, so a failure message shows what led to
            // the fault.
            started.Clear();
            var (enemies, crates) = Brawl(fight);
            // Enemies who went on thinking would start new skills, and the units would never come
            // to rest for Settle.
            foreach (var enemy in enemies) enemy.EnableAI = false;

            if (Settle(fight, [fight.Hero, .. enemies.Select(enemy => enemy.Unit)]) is { } fault)
                Assert.Fail($"Bout {bout}: {fault}, after {string.Join(", ", started)}.");
            Assert.NotEmpty(started);
            Assert.Empty(fight.Log.Errors);
            // Clears the ground for the next bout; the hero stays as he is.
            foreach (var enemy in enemies) enemy.Unit.Body.Destroy();
            crates.ForEach(crate => crate.Destroy());
        }
    }

    [Fact]
    public void A_brawl_repeats_exactly()
    {
        // Two separate fights must end with every collider at exactly the same position and in the
        // same order. A random number drawn from outside the world would break this.
        Assert.Equal(PlacesAfterBrawl(), PlacesAfterBrawl());

        static List<Vector3> PlacesAfterBrawl()
        {
            var fight = WithAllSkills(CometHero.Definition.Figure.Name);
            Brawl(fight);
            var colliders = new List<Collider>();
            fight.World.Objects.FindAll(colliders);
            return colliders.ConvertAll(collider => collider.Transform.Position);
        }
    }

    private static Fight WithAllSkills(string hero) => new(hero, [.. HeroList.Find(hero)!.Skills.Select(skill => skill.Id)]);

    private static (List<EnemyController> Enemies, List<SceneObject> Crates) Brawl(Fight fight)
    {
        fight.Hero.State.InitAttackPower(100);
        // ToList places the enemies at once. Left lazy, they would enter after the presses, and
        // again at each further enumeration.
        var enemies = Enumerable.Range(0, 4)
            .Select(_ => fight.AddThinkingEnemy(fight.World.Random.Pick(EnemyList.All), RandomPlace(fight))).ToList();
        var crates = Enumerable.Range(0, 4).Select(_ => fight.Ground.PlaceCrate(RandomPlace(fight))).ToList();
        PressAtRandom(fight, presses: 16);
        return (enemies, crates);
    }

    /// <summary>
    /// Up to 6 away from the hero on each axis, pulled back to 1.5 inside the border. The draws
    /// count towards the repeatable sequence, so changing their number or order changes every later
    /// bout.
    /// </summary>
    private static Vector3 RandomPlace(Fight fight)
    {
        var random = fight.World.Random;
        var wanted = fight.Hero.Body.Position + new Vector3(random.Range(-6f, 6f), 0, random.Range(-6f, 6f));
        var edge = new Vector3(ArenaScenery.HalfWidth - 1.5f);
        return Vector3.Clamp(wanted.Flat(), -edge, edge);
    }

    /// <summary>
    /// About four presses in ten are held for 20 frames and the rest for 2, and three in ten come
    /// with a direction. The pause of 2 to 30 frames lets some presses break into a running skill
    /// and others follow it.
    /// </summary>
    private static void PressAtRandom(Fight fight, int presses)
    {
        var random = fight.World.Random;
        for (var press = 0; press < presses; press++)
        {
            fight.Player.Hold(ScriptedButtons.KeyOf(random.Pick(Buttons)));
            if (random.Value < 0.3f) fight.Player.Hold(random.Pick(Directions));
            Step(fight, random.Value < 0.4f ? 20 : 2);
            fight.Player.ReleaseAll();
            Step(fight, (int)random.Range(2f, 30f));
        }
    }

    /// <summary>Returns the first fault that outlasts the wait, or null.</summary>
    private static string? Settle(Fight fight, IUnit[] units)
    {
        // Looks every 10 frames for at most 900, and stops as soon as nothing is wrong. A state
        // that passes by itself is therefore no fault.
        for (var frame = 0; frame < 15 * Second && Fault() is not null; frame += 10) Step(fight, 10);
        return Fault();

        string? Fault() => Leftovers.HasRope(fight.World)
            ? "a web hangs in the air"
            : units.Select(FindFault).FirstOrDefault(fault => fault is not null);
    }

    /// <summary>
    /// Reports one fault per unit, leftovers before the place; null means that the unit is in
    /// order.
    /// </summary>
    private static string? FindFault(IUnit unit) =>
        (Leftovers.Find(unit) ?? FindOutside(unit)) is { } fault ? $"{unit.Stats.Preset} {fault} at {unit.Body.Position:0.00}" : null;

    /// <summary>
    /// The arena is square, so the larger of the two distances decides. The dying and the dead may
    /// lie outside.
    /// </summary>
    private static string? FindOutside(IUnit unit) =>
        !unit.IsDyingOrDead() && MathF.Max(MathF.Abs(unit.Body.Position.X), MathF.Abs(unit.Body.Position.Z)) > ArenaScenery.HalfWidth
            ? "has left the arena"
            : null;

    /// <summary>
    /// Heals the hero by his full health before the frames run, so that he lasts through the bouts.
    /// The healing comes once per call, not per frame, so long steps leave him open to more damage.
    /// </summary>
    private static void Step(Fight fight, int frames)
    {
        fight.Hero.Health.Receive(fight.Hero.Health.MaxHp);
        fight.Step(frames);
    }
}
