using Arena.Engine.Scenery;
using Arena.Game.Combat.Reactions;

namespace Arena.Content.Tests.Skills;

/// <summary>
/// Every authored skill is interrupted in each of its frames; in between, either side is killed or destroyed. Whatever follows plays
/// out, and then all units must be as they were. Played at the arena's edges, it carries nobody out.
/// A hero's skill joins by its definition, an enemy's by its preset.
/// </summary>
public abstract class SkillInterruptionTests
{
    private const int Second = SkillTrial.FramesPerSecond;

    /// <summary>Kills and destructions take turns, one in every so many frames: they take long to play out.</summary>
    private const int MishapInterval = 3;

    /// <summary>THOROUGH=1 tries each of them in every frame, which takes some minutes.</summary>
    private static readonly bool IsThorough = Environment.GetEnvironmentVariable("THOROUGH") == "1";

    private static readonly float[] Distances = [1.5f, 4, 7];

    private static readonly (string Name, Action<SkillTrial> Act)[] Mishaps =
    [
        ("its target is killed", trial => SkillTrial.Kill(trial.Opponent)),
        ("its owner is destroyed", trial => trial.Actor.Body.Destroy()),
        ("its target is destroyed", trial => trial.Opponent.Body.Destroy()),
        ("its owner is killed", trial => SkillTrial.Kill(trial.Actor)),
    ];

    private static IEnumerable<EnemyDefinition> ArmedEnemies =>
        EnemyList.All.Where(enemy => enemy.Weapon is not null).DistinctBy(enemy => enemy.Weapon);

    /// <summary>A model that several skills give, such as a launcher, is tried with the first of them.</summary>
    private static IEnumerable<(SkillDefinition? Skill, ActiveSkillModel Model)> ModelsOf(HeroDefinition hero) =>
        hero.Skills.Prepend(null)
            .SelectMany(skill => ModelsOf(skill?.Abilities() ?? hero.Abilities()).Select(model => (Skill: skill, Model: model)))
            .DistinctBy(entry => entry.Model.SkillName);

    private static IEnumerable<ActiveSkillModel> ModelsOf(IReadOnlyList<Ability> abilities) =>
    [
        .. abilities.OfType<ActiveAbility>().Select(active => active.Model),
        .. abilities.OfType<PassiveAbility>().SelectMany(passive => passive.CounterReaction?.Reactions ?? [])
            .OfType<ActiveSkillReactionData>().Select(reaction => reaction.Skill),
    ];

    private static IEnumerable<ActiveSkillModel> ModelsOf(EnemyDefinition enemy) =>
    [
        .. enemy.Skills(),
        .. (enemy.Weapon?.SettingsForUnit?.ActiveSkillContainers ?? []).Select(entry => entry.SkillModel),
        .. enemy.Stages().SelectMany(stage => stage.SkillsOnStage.Select(entry => entry.SkillModel).Append(stage.TransitionSkill))
            .OfType<ActiveSkillModel>(),
    ];

    private static void TryHero(HeroDefinition hero, string skillId)
    {
        var entries = ModelsOf(hero).Where(entry => $"{entry.Skill}" == skillId).ToList();
        var skill = entries[0].Skill;
        var trial = new SkillTrial(hero, skill is null ? [] : [skill, .. skill.Demo.Needs]);
        var covered = new HashSet<string>();
        foreach (var (_, model) in entries) Cover(trial, model, HeroSetups(skill, model), covered);
    }

    /// <summary>The skill's own demonstration first; then whatever else might start the model.</summary>
    private static IEnumerable<SkillSetup> HeroSetups(SkillDefinition? skill, ActiveSkillModel model)
    {
        if (skill is not null) yield return new(skill.Demo.Enemy, skill.Demo.Enemies) { Inputs = skill.DemoInputs };
        ButtonPress[] inputs = [ButtonPress.Tap(model.SkillFamily, 3), ButtonPress.Hold(model.SkillFamily)];
        var plain = new[] { Thug.First }.Concat(ArmedEnemies)
            .SelectMany(enemy => Distances.Select(distance => new SkillSetup(enemy, [new(0, distance)]))).ToList();
        foreach (var input in inputs)
            foreach (var setup in plain)
                yield return setup with { Inputs = [input] };

        // What a weapon gives or a hit sets off has no button to try.
        var abilities = skill?.Abilities() ?? [];
        if (abilities.Any(ability => ability is ActiveAbility { IsFromWeapon: false } active && active.Model.SkillName == model.SkillName))
            yield break;
        foreach (var weapon in ArmedEnemies.Select(enemy => enemy.Weapon).Prepend(null))
            foreach (var setup in plain.Take(Distances.Length))
                yield return setup with { Direct = model, HeroWeapon = weapon };
    }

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

        Assert.Fail($"Nothing starts '{model.Key}'. Give its skill a demonstration in which it runs.");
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
        foreach (var unit in trial.Units)
            if (Leftovers.Find(unit) is { } fault)
                Assert.Fail($"{story}: the {unit.Team} {fault}.");
    }

    private static TheoryData<string, string> Rows(IEnumerable<(string Owner, string Skill)> entries)
    {
        var rows = new TheoryData<string, string>();
        foreach (var (owner, skill) in entries) rows.Add(owner, skill);
        return rows;
    }

    // Two classes, so that they run side by side.

    public sealed class OfHeroes : SkillInterruptionTests
    {
        /// <summary>An empty id stands for what the hero can do from the start.</summary>
        public static TheoryData<string, string> Skills =>
            Rows(HeroList.All.SelectMany(hero => ModelsOf(hero).Select(entry => (hero.Figure.Name, $"{entry.Skill}")).Distinct()));

        [Theory]
        [MemberData(nameof(Skills))]
        public void However_a_skill_ends_both_sides_are_restored(string hero, string skill) => TryHero(HeroList.Find(hero)!, skill);
    }

    public sealed class OfEnemies : SkillInterruptionTests
    {
        public static TheoryData<string, string> Skills => Rows(
            EnemyList.All.SelectMany(enemy => ModelsOf(enemy).Select(model => (enemy.Figure.Name, model.SkillName)))
                .DistinctBy(entry => entry.SkillName));

        [Theory]
        [MemberData(nameof(Skills))]
        public void However_a_skill_ends_both_sides_are_restored(string enemy, string skill)
        {
            var owner = EnemyList.All.First(known => known.Figure.Name == enemy);
            var model = ModelsOf(owner).First(known => known.SkillName == skill);
            var setups = Distances.OrderBy(distance => MathF.Abs(distance - (model.UsageRange.X + model.UsageRange.Y) / 2))
                .Select(distance => new SkillSetup(owner, [new(0, distance)]) { Direct = model, EnemyActs = true });
            Cover(new(LynxHero.Definition, []), model, setups.Concat(setups.Select(setup => setup with { IsDisarmed = true })), []);
        }
    }
}
