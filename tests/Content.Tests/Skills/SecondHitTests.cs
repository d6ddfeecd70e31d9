using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Skills;

public class SecondHitTests
{
    private const float PressInterval = 0.16f;

    /// <summary>A burst, a combo, a rain of coals: what the first hit does to the hero must be over before the next one lands.</summary>
    [Theory]
    [MemberData(nameof(AuthoredSkills.OfEnemies), MemberType = typeof(AuthoredSkills))]
    public void Whoever_was_hit_once_and_wants_to_dodge_is_not_hit_again(string enemy, string skill)
    {
        var (trial, (model, setups)) = AuthoredSkills.OfEnemy(enemy, skill);
        foreach (var setup in setups)
        {
            trial.Start(setup);
            var skills = trial.Actor.CombatManager.ActiveSkills;
            if (skills.Get(skills.Add(model)).UsageRange == default) return; // only heroes start it
            var (hits, firstHit) = (0, double.MaxValue);
            trial.Opponent.Events.Subscribe<TakeDamageSignal>(() => hits++);
            var keyboard = (ScriptedInput)trial.World.Input.Device;
            for (var frame = 0; frame < 6 * SkillTrial.FramesPerSecond; frame++)
            {
                var now = trial.World.Clock.Time;
                if (hits > 0) firstHit = Math.Min(firstHit, now);
                keyboard.ReleaseAll();
                if (now > firstHit) keyboard.Hold(Key.D);
                if (now > firstHit && (now - firstHit) % (2 * PressInterval) < PressInterval) keyboard.Hold(Key.Space);
                trial.Step();
            }

            Assert.True(hits <= 1, $"{setup}: {hits} hits");
        }
    }
}
