using Arena.Content.Levels;
using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>
/// What lies in the cases after a won level, in the order in which they are opened. Nothing is drawn by chance on the way, so who quits
/// and comes back finds the same. All figures are tenths of what the level pays.
/// </summary>
internal static class CasePrizes
{
    private static readonly int[] Prizes = [1, 2, 3, 6, 13];

    /// <summary>The one that costs nothing, showing by showing. Prices are made for somebody who gets 3 on average.</summary>
    private static readonly int[] Free = [6, 3, 3, 6, 3, 2, 2, 1, 3, 1, 2, 1, 13, 3, 3, 1, 2, 3, 6, 2, 1, 2, 1, 2];

    /// <summary>The first boss has hoarded more than the player has ever seen in one place. Later cases make up for it.</summary>
    private static readonly int[] FirstStash = [20, 2, 1, 1, 1];

    private static readonly int FirstBoss = Enumerable.Range(1, Income.Levels).First(LevelOrder.HasBoss);

    /// <param name="level">Has just been won.</param>
    /// <param name="showing">How many levels with cases came before it.</param>
    public static List<ContentItem> After(int level, int showing)
    {
        var prizes = level == FirstBoss ? FirstStash : Sort(Free[showing % Free.Length], new(level));
        var best = prizes.Max();
        return [.. prizes.Select(prize => Item(Coins(Income.Of(level) * prize / 10), prize == best ? Rarity.Epic : Rarity.Common))];
    }

    private static int[] Sort(int first, RandomSource dice)
    {
        var others = Prizes.Where(prize => prize != first).ToArray();
        dice.Shuffle(others);
        return [first, .. others];
    }
}
