/*
 * Lists the authored skills as table rows and turns a row back into a trial with setups to try.
 * OfHeroes and OfEnemies give pairs of names, which OfHero and OfEnemy look up again in the same
 * lists, so both sides have to gather models through the same ModelsOf methods. The setups are
 * produced lazily and run from the likeliest to the most forced, so a caller can stop at the first
 * that starts the model.
 */
using Arena.Game.Combat.Reactions;

namespace Arena.Content.Tests.Skills;

/// <summary>A skill's model, and the setups of which at least one starts it.</summary>
internal sealed record TriedModel(ActiveSkillModel Model, IEnumerable<SkillSetup> Setups);

/// <summary>Every authored skill as a row for table tests. A hero's skill joins by its definition, an enemy's by its preset.</summary>
public static class AuthoredSkills
{
    /// <summary>
    /// Near, middle and far, tried for heroes in this order and for enemies by how well they suit
    /// the skill.
    /// </summary>
    private static readonly float[] Distances = [1.5f, 4, 7];

    /// <summary>An empty id stands for what the hero can do from the start.</summary>
    public static TheoryData<string, string> OfHeroes =>
        Rows(HeroList.All.SelectMany(hero => ModelsOf(hero).Select(entry => (hero.Figure.Name, $"{entry.Skill}")).Distinct()));

    /// <summary>
    /// A skill that several enemies share gets one row, under the first enemy who has it.
    /// </summary>
    public static TheoryData<string, string> OfEnemies => Rows(
        EnemyList.All.SelectMany(enemy => ModelsOf(enemy).Select(model => (enemy.Figure.Name, model.SkillName)))
            .DistinctBy(entry => entry.SkillName));

    /// <summary>
    /// One enemy for each different weapon, so that every weapon is met without repeating its other
    /// bearers.
    /// </summary>
    private static IEnumerable<EnemyDefinition> ArmedEnemies =>
        EnemyList.All.Where(enemy => enemy.Weapon is not null).DistinctBy(enemy => enemy.Weapon);

    internal static (SkillTrial Trial, IEnumerable<TriedModel> Models) OfHero(string name, string skillId)
    {
        var hero = HeroList.Find(name)!;
        // A null skill formats to the empty id, so the hero's own models are found the same way.
        // An id without models fails at entries[0].
        var entries = ModelsOf(hero).Where(entry => $"{entry.Skill}" == skillId).ToList();
        var skill = entries[0].Skill;
        // The trial's hero also gets the skills that the demonstration needs.
        var trial = new SkillTrial(hero, skill is null ? [] : [skill, .. skill.Demo.Needs]);
        return (trial, entries.Select(entry => new TriedModel(entry.Model, HeroSetups(skill, entry.Model))));
    }

    internal static (SkillTrial Trial, TriedModel Model) OfEnemy(string name, string skillName)
    {
        var owner = EnemyList.All.First(known => known.Figure.Name == name);
        var model = ModelsOf(owner).First(known => known.SkillName == skillName);
        // Starts with the distance closest to the middle of the usage range. For a range of 3 to 6
        // the middle is 4.5, which gives 4, then 7, then 1.5.
        var setups = Distances.OrderBy(distance => MathF.Abs(distance - (model.UsageRange.X + model.UsageRange.Y) / 2))
            .Select(distance => new SkillSetup(owner, [new(0, distance)]) { Direct = model, EnemyActs = true });
        // Repeats the three setups with IsDisarmed set, so six in all, the unchanged ones first.
        return (new(LynxHero.Definition, []), new(model, setups.Concat(setups.Select(setup => setup with { IsDisarmed = true }))));
    }

    /// <summary>A model that several skills give, such as a launcher, is tried with the first of them.</summary>
    private static IEnumerable<(SkillDefinition? Skill, ActiveSkillModel Model)> ModelsOf(HeroDefinition hero) =>
        hero.Skills.Prepend(null)
            .SelectMany(skill => ModelsOf(skill?.Abilities() ?? hero.Abilities()).Select(model => (Skill: skill, Model: model)))
            .DistinctBy(entry => entry.Model.SkillName);

    /// <summary>
    /// Skills that a passive sets off as a counter are included, as they appear nowhere among the
    /// active abilities.
    /// </summary>
    private static IEnumerable<ActiveSkillModel> ModelsOf(IReadOnlyList<Ability> abilities) =>
    [
        .. abilities.OfType<ActiveAbility>().Select(active => active.Model),
        .. abilities.OfType<PassiveAbility>().SelectMany(passive => passive.CounterReaction?.Reactions ?? [])
            .OfType<ActiveSkillReactionData>().Select(reaction => reaction.Skill),
    ];

    /// <summary>
    /// Gathers the enemy's own skills, those of the weapon and those of the stages. A stage may
    /// have no transition skill, and OfType drops that null.
    /// </summary>
    private static IEnumerable<ActiveSkillModel> ModelsOf(EnemyDefinition enemy) =>
    [
        .. enemy.Skills(),
        .. (enemy.Weapon?.SettingsForUnit?.ActiveSkillContainers ?? []).Select(entry => entry.SkillModel),
        .. enemy.Stages().SelectMany(stage => stage.SkillsOnStage.Select(entry => entry.SkillModel).Append(stage.TransitionSkill))
            .OfType<ActiveSkillModel>(),
    ];

    /// <summary>The skill's own demonstration first; then whatever else might start the model.</summary>
    private static IEnumerable<SkillSetup> HeroSetups(SkillDefinition? skill, ActiveSkillModel model)
    {
        if (skill is not null) yield return new(skill.Demo.Enemy, skill.Demo.Enemies) { Inputs = skill.DemoInputs };
        ButtonPress[] inputs = [ButtonPress.Tap(model.SkillFamily, 3), ButtonPress.Hold(model.SkillFamily)];
        // Thug.First comes first, at all three distances; the direct setups below rely on this
        // order when they take the first three.
        var plain = new[] { Thug.First }.Concat(ArmedEnemies)
            .SelectMany(enemy => Distances.Select(distance => new SkillSetup(enemy, [new(0, distance)]))).ToList();
        foreach (var input in inputs)
            foreach (var setup in plain)
                yield return setup with { Inputs = [input] };

        // What a weapon gives or a hit sets off has no button to try.
        var abilities = skill?.Abilities() ?? [];
        // A skill's own active ability can be started by a button, so the setups end here. For the
        // hero's own models the list is empty, and they go on to the direct setups.
        if (abilities.Any(ability => ability is ActiveAbility { IsFromWeapon: false } active && active.Model.SkillName == model.SkillName))
            yield break;
        // Hands the model over directly, first without a weapon and then with each enemy weapon,
        // against Thug.First at the three distances.
        foreach (var weapon in ArmedEnemies.Select(enemy => enemy.Weapon).Prepend(null))
            foreach (var setup in plain.Take(Distances.Length))
                yield return setup with { Direct = model, HeroWeapon = weapon };
    }

    private static TheoryData<string, string> Rows(IEnumerable<(string Owner, string Skill)> entries)
    {
        var rows = new TheoryData<string, string>();
        foreach (var (owner, skill) in entries) rows.Add(owner, skill);
        return rows;
    }
}
