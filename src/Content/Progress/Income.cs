using Arena.Content.Levels;

namespace Arena.Content.Progress;

/// <summary>What a won level pays. Every price in the game is made with this curve in mind.</summary>
internal static class Income
{
    /// <summary>The list of rewards starts over behind it. By then there is nothing left to buy.</summary>
    public const int Levels = 300;

    private const int First = 130, Rise = 10, Most = 1000;
    private const int FatPurseEvery = 5;

    public static int Of(int level)
    {
        var regular = Math.Min(First + Rise * (level - 1), Most);
        return LevelOrder.LevelsUntilBoss(level) % FatPurseEvery == 0 ? regular * 3 / 2 : regular;
    }
}
