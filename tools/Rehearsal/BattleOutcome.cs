using Arena.Game.App;
using Arena.Game.App.States;

namespace Arena.Rehearsal;

/// <summary>How a level went for a <see cref="FreePlayer"/>.</summary>
/// <param name="IsWon">At the first attempt, without a revival.</param>
/// <param name="HasEnded">False when nobody won in five minutes.</param>
/// <param name="Seconds">Up to the last blow.</param>
/// <param name="Errors">In the log.</param>
public sealed record BattleOutcome(bool IsWon, bool HasEnded, float Seconds, int Errors)
{
    private const float LongestBattle = 300;

    /// <param name="begin">Tells the player how to play, or has somebody watch him.</param>
    public static BattleOutcome Play(HeroDefinition hero, int level, int seed, Action<PlayedBattle>? begin = null)
    {
        var battle = new PlayedBattle(level, seed, prepare: game => new FreePlayer(game, hero).AdvanceTo(level));
        begin?.Invoke(battle);
        var flow = battle.Game.Container.Resolve<GameStateMachine>();
        while (flow.ActiveState is GameLoopState && battle.Seconds < LongestBattle) battle.Step();
        return new(
            flow.ActiveState is GameCompleteState, flow.ActiveState is not GameLoopState, battle.Seconds, battle.Log.Errors.Count());
    }
}
