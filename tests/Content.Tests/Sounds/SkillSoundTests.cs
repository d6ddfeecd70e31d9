/*
 * Plays authored skills of heroes and enemies and demands that they, and the hits they land, make
 * a sound. Both tests get a trial and its models from AuthoredSkills and leave the work to Listen,
 * which goes through a model's setups until one starts it.
 */
using Arena.Content.Sounds;
using Arena.Content.Tests.Skills;

namespace Arena.Content.Tests.Sounds;

public class SkillSoundTests
{
    /// <summary>
    /// Taken from SkillTrial, whose Step advances by this rate and not by the game's 60.
    /// </summary>
    private const int Second = SkillTrial.FramesPerSecond;

    [Theory]
    [MemberData(nameof(AuthoredSkills.OfHeroes), MemberType = typeof(AuthoredSkills))]
    public void A_heros_skill_and_each_of_its_hits_are_heard(string hero, string skill)
    {
        var (trial, models) = AuthoredSkills.OfHero(hero, skill);
        foreach (var model in models) Listen(trial, model);
    }

    [Theory]
    [MemberData(nameof(AuthoredSkills.OfEnemies), MemberType = typeof(AuthoredSkills))]
    public void An_enemys_skill_and_each_of_its_hits_are_heard(string enemy, string skill)
    {
        var (trial, model) = AuthoredSkills.OfEnemy(enemy, skill);
        Listen(trial, model);
    }

    /// <summary>Plays the first setup that starts the model. Steps do not count, nor does what sounds after the skill's end.</summary>
    private static void Listen(SkillTrial trial, TriedModel tried)
    {
        // One log serves all setups, since a trial keeps its world and replaces only the units.
        var log = new SoundLog(trial.World);
        foreach (var setup in tried.Setups)
        {
            trial.Start(setup);
            log.Take();
            var skills = trial.Actor.CombatManager.ActiveSkills;
            var (hasStarted, isHeard, calmFrames) = (false, false, 0);
            // Added before the loop below, so that its status is watched as well.
            if (setup.Direct is not null) skills.Add(setup.Direct);
            foreach (var skill in skills.AllSkills) skill.OnSetStatus += _ => hasStarted |= skill.Key == tried.Model.SkillName;
            // Gives a setup 300 frames at most, and ends sooner after 30 calm frames in a row, or
            // 120 if the enemy acts. This also limits how long a skill may take to begin.
            for (var frame = 0; frame < 10 * Second && calmFrames < (setup.EnemyActs ? 4 : 1) * Second; frame++)
            {
                var health = trial.Opponent.State.Health.Value;
                trial.Step();
                var sounds = log.Take().Exists(key => key != Sfx.StepConcrete);
                // A loss of health needs a sound in the same frame, footsteps excluded.
                Assert.True(sounds || trial.Opponent.State.Health.Value >= health, $"{setup}: the hit in frame {frame} is silent.");
                isHeard |= sounds && hasStarted && skills.HasActive;
                calmFrames = skills.HasActive || trial.HasInputLeft ? 0 : calmFrames + 1;
            }

            if (!hasStarted) continue;
            Assert.True(isHeard, $"'{tried.Model.Key}' is silent.");
            return;
        }

        Assert.Fail($"Nothing starts '{tried.Model.Key}'.");
    }
}
