namespace Arena.Content.Texts;

/// <summary>The names and descriptions of heroes, skills and enemies, collected from their definitions.</summary>
public static class CastTexts
{
    public static readonly PhraseTable Table = Collect();

    private static PhraseTable Collect()
    {
        var table = new PhraseTable();
        foreach (var hero in HeroList.All)
        {
            Add(PhraseList.NameOf(hero.Id), hero.Name);
            if (hero.OfferHeader is { } header) Add(hero.OfferId, header);
        }

        foreach (var skill in HeroList.Skills)
        {
            Add(PhraseList.NameOf(skill.Id), skill.Name);
            Add(PhraseList.AboutOf(skill.Id), skill.About);
        }

        foreach (var enemy in EnemyList.All)
        {
            Add(PhraseList.NameOf(enemy.Id), enemy.Name);
            if (enemy.Grumble is { } grumble) Add(PhraseList.GrumbleOf(enemy.Id), grumble);
        }

        return table;

        void Add(string key, Phrase phrase) => table.Add(key, phrase.English, phrase.Russian);
    }
}
