using Arena.Content.Levels;

namespace Arena.Content.Texts;

public static class LevelsInRussian
{
    public static readonly PhraseList Phrases = new()
    {
        { LevelOrder.OldTown, "Старый город" },
        { LevelOrder.Waterfront, "Порт" },
        { LevelOrder.Underground, "Подземка" },
    };
}
