using Arena.Engine.Scenery;
using Arena.Game.Cameras;

namespace Arena.Content.Tests.Skills;

/// <summary>
/// Every authored skill is interrupted in each of its frames; in between, either side is killed or destroyed. Whatever follows plays
/// out, and then all units must be as they were. Played at the arena's edges, it carries nobody out.
/// </summary>
public abstract class SkillInterruptionTests
{
    private const int Second = SkillTrial.FramesPerSecond;

    /// <summary>Kills and destructions take turns, one in every so many frames: they take long to play out.</summary>
    private const int MishapInterval = 3;

    /// <summary>THOROUGH=1 tries each of them in every frame, which takes some minutes.</summary>
    private static readonly bool IsThorough = Environment.GetEnvironmentVariable("THOROUGH") == "1";

    private static readonly (string Name, Action<SkillTrial> Act)[] Mishaps =
    [
        ("its target is killed", trial => SkillTrial.Kill(trial.Opponent)),
        ("its owner is destroyed", trial => trial.Actor.Body.Destroy()),
        ("its target is destroyed", trial => trial.Opponent.Body.Destroy()),
        ("its owner is killed", trial => SkillTrial.Kill(trial.Actor)),
    ];

    /// <summary>Finds a setup in which the model's skill runs, and breaks that off in every way.</summary>
    private static void Cover(SkillTrial trial, ActiveSkillModel model, IEnumerable<SkillSetup> setups, HashSet<string> covered)
    {
        if (covered.Contains(model.SkillName)) return;
        foreach (var setup in setups)
        {
            var (frames, skills) = PlayThrough(trial, setup);
            if (!skills.Contains(model.SkillName)) continue;
            covered.UnionWith(skills);
            foreach (var frame in frames)
            {
                Try(trial, setup, frame, "it is interrupted", Interrupt);
                for (var i = 0; i < Mishaps.Length; i++)
                    if (IsThorough || frame % (MishapInterval * Mishaps.Length) == i * MishapInterval)
                        Try(trial, setup, frame, Mishaps[i].Name, Mishaps[i].Act);
            }

            TryAtTheEdges(trial, setup);
            return;
        }

        Assert.Fail($"Nothing starts '{model.Key}'. Give its skill a demonstration, or an enemy's a setup in AuthoredSkills.");
    }

    /// <summary>Returns the frames after which a skill of the actor was running, and the names of those skills.</summary>
    private static (List<int> Frames, HashSet<string> Skills) PlayThrough(SkillTrial trial, SkillSetup setup)
    {
        var (frames, skills) = (new List<int>(), new HashSet<string>());
        trial.Start(setup);
        var manager = trial.Actor.CombatManager.ActiveSkills;
        if (setup.Direct is not null) manager.Add(setup.Direct);
        foreach (var skill in manager.AllSkills) skill.OnSetStatus += _ => skills.Add(skill.Key);
        var patience = setup.EnemyActs ? 4 * Second : Second / 2;
        for (var frame = 1; frame < 10 * Second; frame++)
        {
            trial.Step();
            if (manager.HasActive) frames.Add(frame);
            else if (!trial.HasInputLeft && (frames.Count > 0 || frame > patience)) break;
        }

        Settle(trial, $"{setup}: left alone");
        return (frames, skills);
    }

    /// <summary>Out of a corner, into a corner, at an enemy in front of a gate and at one behind it.</summary>
    private static void TryAtTheEdges(SkillTrial trial, SkillSetup setup)
    {
        const float edge = ArenaScenery.HalfWidth - 0.6f;
        var distance = setup.Places[0].Y;
        var corner = new Vector3(edge, 0, -edge);
        var gate = trial.Place.Entrances[0].Gate.Foot;
        var outwards = MathF.Abs(gate.X) > MathF.Abs(gate.Z) ? Vector3.UnitX * MathF.Sign(gate.X) : Vector3.UnitZ * MathF.Sign(gate.Z);
        var atGate = (gate - outwards * (Border.Thickness / 2 + 0.6f + distance), Angles.BearingOf(outwards));
        SkillSetup[] cramped =
        [
            setup with { Start = (corner, -45) },
            setup with { Start = (corner - Angles.DirectionOf(135) * distance, 135) },
            setup with { Start = atGate },
            setup with { Start = atGate, IsBehindGate = !setup.EnemyActs },
        ];
        foreach (var placed in cramped)
        {
            trial.Start(placed);
            var inside = trial.Units.Where(IsInside).ToList();
            for (var frame = 0; frame < 6 * Second; frame++)
            {
                trial.Step();
                if (inside.Find(unit => !IsInside(unit) && !unit.State.Attributes.Has(UnitAttributesUtility.Dead)) is { } lost)
                    Assert.Fail($"{placed} from {placed.Start}: the {lost.Team} leaves the arena at {lost.Body.Position}.");
            }
        }

        static bool IsInside(IUnit unit) =>
            MathF.Max(MathF.Abs(unit.Body.Position.X), MathF.Abs(unit.Body.Position.Z)) < ArenaScenery.HalfWidth;
    }

    private static void Try(SkillTrial trial, SkillSetup setup, int frame, string what, Action<SkillTrial> act)
    {
        trial.Start(setup);
        for (var i = 0; i < frame; i++) trial.Step();
        var skill = trial.Actor.CombatManager.ActiveSkills.ActiveSkill?.Key;
        if (trial.Units.All(unit => unit.IsAlive())) act(trial);
        Settle(trial, $"{skill} ({setup}): {what} after frame {frame}");
    }

    /// <summary>As by a hit, whose clip replaces the skill's.</summary>
    private static void Interrupt(SkillTrial trial)
    {
        foreach (var skill in trial.Actor.CombatManager.ActiveSkills.AllSkills.ToArray()) skill.Interrupt();
        trial.Actor.Animator.TakeHit(0);
    }

    private static void Settle(SkillTrial trial, string story)
    {
        trial.StopInput();
        var calmFrames = 0;
        for (var frame = 0; frame < 15 * Second && calmFrames < 3; frame++)
        {
            trial.Step();
            calmFrames = trial.Units.All(unit => Leftovers.Find(unit) is null) ? calmFrames + 1 : 0;
        }

        if (trial.Log.Errors.FirstOrDefault() is { } error) Assert.Fail($"{story}: {error}");
        Assert.False(Leftovers.HasRope(trial.World), $"{story}: a web hangs in the air.");
        Assert.True(trial.Camera == CameraType.Game, $"{story}: the player does not get his view back.");
        foreach (var unit in trial.Units)
            if (Leftovers.Find(unit) is { } fault)
                Assert.Fail($"{story}: the {unit.Team} {fault}.");
    }

    // Two classes, so that they run side by side.

    public sealed class OfHeroes : SkillInterruptionTests
    {
        [Theory]
        [MemberData(nameof(AuthoredSkills.OfHeroes), MemberType = typeof(AuthoredSkills))]
        public void However_a_skill_ends_both_sides_are_restored(string hero, string skill)
        {
            var (trial, models) = AuthoredSkills.OfHero(hero, skill);
            var covered = new HashSet<string>();
            foreach (var (model, setups) in models) Cover(trial, model, setups, covered);
        }
    }

    public sealed class OfEnemies : SkillInterruptionTests
    {
        [Theory]
        [MemberData(nameof(AuthoredSkills.OfEnemies), MemberType = typeof(AuthoredSkills))]
        public void However_a_skill_ends_both_sides_are_restored(string enemy, string skill)
        {
            var (trial, (model, setups)) = AuthoredSkills.OfEnemy(enemy, skill);
            Cover(trial, model, setups, []);
        }
    }
}
