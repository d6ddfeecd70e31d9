using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Skills;
using Arena.Game.Units.Signals;
using Arena.Rehearsal.Watching;

namespace Arena.Rehearsal;

/// <summary>How a level went for a <see cref="FreePlayer"/>.</summary>
/// <param name="Level">Its number in the campaign.</param>
/// <param name="IsWon">At the first attempt, without a revival.</param>
/// <param name="HasEnded">False when nobody won in five minutes.</param>
/// <param name="Seconds">Up to the last blow.</param>
/// <param name="Ultimates">So many times he used his ultimate.</param>
/// <param name="Errors">In the log.</param>
/// <param name="Hanging">Bodies that hung in the air.</param>
public sealed record BattleOutcome(
    int Level, bool IsWon, bool HasEnded, float Seconds, int Ultimates, int Errors, IReadOnlyList<string> Hanging)
{
    private const float LongestBattle = 300;

    /// <param name="watch">Called as the battle begins.</param>
    public static BattleOutcome Play(HeroDefinition hero, int level, int seed, Action<PlayedBattle>? watch = null)
    {
        var battle = new PlayedBattle(level, seed, prepare: game => new FreePlayer(game, hero).AdvanceTo(level));
        var hanging = new HangingWatch(battle);
        var ultimates = 0;
        battle.Hero!.Events.Subscribe<SkillStartSignal>(start => ultimates += start.Skill.Family == SkillFamilies.Ultimate ? 1 : 0);
        watch?.Invoke(battle);
        var flow = battle.Game.Container.Resolve<GameStateMachine>();
        while (flow.ActiveState is GameLoopState && battle.Seconds < LongestBattle) battle.Step();
        return new(
            level, flow.ActiveState is GameCompleteState, flow.ActiveState is not GameLoopState, battle.Seconds, ultimates,
            battle.Log.Errors.Count(),
            [.. hanging.Found.Select(found => $"level {level}, {hero.Id}, seed {seed}, {battle.Player}, {found}")]);
    }
}
