using Arena.Content.Demonstrations;
using Arena.Game.Foundation.Input;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Skills;

/// <summary>Skills reach whom the player means, wherever he stands. Places are metres to the hero's right and ahead of him.</summary>
public class SkillAimTests
{
    private const int Second = 60;
    private const int Directions = 8;

    private static readonly float[] Distances = [1.4f, 2.8f, 6];

    [Theory]
    [InlineData(0, 2.8f, Key.W, true)]
    [InlineData(0, 2.8f, Key.D, false)]
    [InlineData(2.8f, 0, Key.D, true)]
    [InlineData(2.8f, 0, Key.A, false)]
    [InlineData(0, -2, Key.S, true)]
    [InlineData(0, -2, Key.W, false)]
    public void A_dodge_trips_whoever_stands_in_its_way_when_it_gets_there(float right, float ahead, Key stick, bool isTripped)
    {
        var fight = new Fight("Jester", BananaPeel.Id);
        var enemy = fight.AddEnemy("Thug", new(right, ahead));
        var start = enemy.Body.Position;
        fight.Player.Hold(stick);
        fight.Press(Key.Space);
        for (var frame = 0; frame < Second && enemy.Health.Normalize >= 1; frame++) fight.Step();

        Assert.Equal(isTripped, enemy.Health.Normalize < 1);
        if (isTripped) Assert.InRange(Vector3.Distance(fight.Hero.Body.Position, start), 0, 1.3f);
    }

    /// <summary>The ordinary attack and dodges aside.</summary>
    public static TheoryData<string> StrikingSkills => [.. HeroList.Skills.Where(IsMeantToHit).Select(skill => $"{skill}")];

    /// <summary>Wherever he stands. One that would miss must not start: its cooldown would be gone.</summary>
    [Theory]
    [MemberData(nameof(StrikingSkills))]
    public void A_skill_hits_whoever_is_in_reach_and_does_not_start_for_anybody_else(string id)
    {
        var skill = HeroList.Skills.First(known => $"{known}" == id);
        var trial = new SkillTrial(HeroList.OwnerOf(skill), [skill, .. skill.Demo.Needs]);
        var outcomes = Distances.Select(distance => string.Concat(Enumerable.Range(0, Directions).Select(direction =>
        {
            var place = Angles.DirectionOf(direction * 360f / Directions) * distance;
            return OutcomeOf(trial, skill, new Vector2(place.X, place.Z));
        }))).ToList();

        Assert.All(outcomes, line => Assert.Contains(line, (string[])[new('H', Directions), new('-', Directions)]));
        Assert.Contains(new('H', Directions), outcomes);
        Assert.Equal('-', OutcomeOf(trial, skill));
    }

    [Theory]
    [MemberData(nameof(StrikingSkills))]
    public void A_skill_does_not_start_for_somebody_in_the_air_whom_it_would_miss(string id)
    {
        var skill = HeroList.Skills.First(known => $"{known}" == id);
        var trial = new SkillTrial(HeroList.OwnerOf(skill), [skill, .. skill.Demo.Needs]);
        Start(trial, skill, new Vector2(0, 1.4f));
        trial.Opponent.TakeHit(Hits.Special(Move.Uppercut, 0, Outcomes.Launch()));
        Assert.NotEqual('M', Follow(trial, skill));
    }

    /// <summary>His feet are still on the floor when the last blow of a combo has thrown him up.</summary>
    [Theory]
    [InlineData("LynxZipKick")]
    [InlineData("JesterUpYouGo")]
    [InlineData("JesterPartyPopper")]
    [InlineData("TitanGroundRules")]
    [InlineData("CometScatteredRockets")]
    [InlineData("JesterLaughingGas")]
    public void A_skill_does_not_start_for_somebody_whom_a_blow_is_throwing_up(string id)
    {
        const int framesToHold = 15;
        var skill = HeroList.Skills.First(known => $"{known}" == id);
        var fight = new Fight($"{HeroList.OwnerOf(skill).Id}", skill.Id);
        var enemy = fight.AddEnemy("Thug", new(0, 1.4f));
        var button = ScriptedButtons.KeyOf(skill.Buttons[0].Family);
        fight.Player.Hold(button);
        if (skill.Buttons[0].IsHold) fight.Step(framesToHold);
        enemy.TakeHit(Hits.Finisher(Move.HighKick, 0));
        fight.Step(2);
        fight.Player.Release(button);
        fight.Step(3);
        Assert.False(fight.Hero.CombatManager.ActiveSkills.HasActive);
    }

    private static bool IsMeantToHit(SkillDefinition skill) => skill.Abilities().OfType<ActiveAbility>().Any(ability =>
        ability is { IsOnButton: true, Model: { SkillFamily: not Controls.Evade } model }
        && (model.SkillFamily, model.UseButtonTrigger) != (SkillFamilies.Attack, ButtonState.PRESS));

    private static char OutcomeOf(SkillTrial trial, SkillDefinition skill, params IReadOnlyList<Vector2> places)
    {
        Start(trial, skill, places);
        return Follow(trial, skill);
    }

    private static void Start(SkillTrial trial, SkillDefinition skill, params IReadOnlyList<Vector2> places) =>
        trial.Start(new(Thug.First, places) { Inputs = skill.DemoInputs, Start = (Vector3.Zero, 0) });

    /// <summary>H for a hit, B for one behind the hero's back, M for a miss, and a dash for a skill that didn't start.</summary>
    private static char Follow(SkillTrial trial, SkillDefinition skill)
    {
        var names = skill.Demo.Needs.Append(skill).SelectMany(known => known.Abilities()).OfType<ActiveAbility>()
            .Select(ability => ability.Model.SkillName).ToHashSet();
        var hasStarted = false;
        trial.Actor.Events.Subscribe<SkillStartSignal>(signal => hasStarted |= names.Contains(signal.Skill.Key));
        for (var frame = 0; frame < 4 * SkillTrial.FramesPerSecond; frame++)
        {
            trial.Step();
            if (trial.Units.Skip(1).FirstOrDefault(enemy => enemy.Health.Normalize < 1) is { } victim)
                return IsTurnedTo(victim, trial.Actor) ? 'H' : 'B';
            if (!hasStarted && !trial.HasInputLeft) return '-';
        }

        return 'M';
    }

    /// <summary>Whoever comes down on somebody's head can't look at him.</summary>
    private static bool IsTurnedTo(IUnit victim, IUnit hero) =>
        UnitUtils.IsFacingToTarget(hero, victim.Body.Transform) || UnitUtils.DistanceBetweenColliders(hero, victim) < 0;
}
