using Arena.Content.Levels;

namespace Arena.Content.Texts;

/// <summary>What the locations of the campaign are called.</summary>
public static class LevelsInEnglish
{
    public static readonly PhraseList Phrases = new()
    {
        { LevelOrder.OldTown, "Old Town" },
        { LevelOrder.Waterfront, "Waterfront" },
        { LevelOrder.Underground, "Underground" },
    };
}
