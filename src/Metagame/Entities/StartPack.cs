namespace Arena.Common.Metagame.Entities;

/// <summary>What a new game begins with.</summary>
public sealed class StartPack(
    IGameConfiguration gameConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    ICharacterConfiguration characterConfiguration,
    IRandomService randomService)
{
    /// <summary>Nobody can play without a hero, so the first one who is there stands in for a hidden one.</summary>
    public IReadOnlyList<IContent> DropContent()
    {
        var pack = new ContentPack(gameConfiguration.GetInitialContentPack(), contentPackConfiguration, randomService);
        var contents = pack.DropContent().Select(item => item.Content).ToList();
        if (!contents.Exists(content => content is CharacterContent))
            contents.InsertRange(0, characterConfiguration.GetAllCharacters().Take(1).Select(hero => new CharacterContent(hero, level: 1)));
        return contents;
    }
}
