using Arena.Rehearsal;

namespace Arena.Bench;

public static class BattleBench
{
    public static void RunMany()
    {
        for (var level = 1; level <= 15; level++)
        {
            var battle = new PlayedBattle(level, 1);
            var isOver = battle.PlayToTheEnd();
            Console.WriteLine($"{level}: over {isOver} won {battle.IsWon} {battle.Seconds:0} s, health {battle.Hero?.State.Health.Value}, errors {battle.Log.Errors.Count()}");
            foreach (var error in battle.Log.Errors.Take(3)) Console.WriteLine("   " + error);
        }
    }
}
