/*
 * Draws a random length for a tactic from the range in its settings.
 */
namespace Arena.Game.Levels.Tactics;

public static class MovementTacticConfigExtensions
{
    public static float RandomDuration(this IMovementTacticConfig config, RandomSource random) => config.ExecuteDuration.GetRandom(random);
}
