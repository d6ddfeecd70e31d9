/*
 * Plays one battle with a hasty player and keeps three watches on it, whose records FeelBench adds
 * up.
 */
using Arena.Content.Heroes;
using Arena.Rehearsal.Watching;

namespace Arena.Bench.Playing;

/// <summary>What a battle was like for the player's hands.</summary>
internal sealed record FeltBattle(
    HeroDefinition Hero, int Level, int Seed, bool IsWon, ControlWatch Control, PressWatch Presses, AimWatch Aim)
{
    public static FeltBattle Play(HeroDefinition hero, int level, int seed)
    {
        ControlWatch? control = null;
        PressWatch? presses = null;
        AimWatch? aim = null;
        // The watches need the battle, which is handed only to this callback; the ! marks below
        // rely on the callback having run.
        var outcome = BattleOutcome.Play(hero, level, seed, battle =>
        {
            battle.Player.IsHasty = true;
            (control, presses, aim) = (new(battle), new(battle), new(battle));
        });
        return new(hero, level, seed, outcome.IsWon, control!, presses!, aim!);
    }

    public override string ToString() => $"level {Level}, {Hero.Id}, seed {Seed}";
}
