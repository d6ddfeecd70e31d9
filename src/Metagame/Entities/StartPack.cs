namespace Arena.Common.Metagame.Entities;

/// <summary>What a new game begins with.</summary>
public sealed class StartPack(
    IGameConfiguration gameConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    ICharacterConfiguration characterConfiguration,
    IRandomService randomService)
{
    /// <summary>What is hidden when a game begins waits in it like the drop of a chest of this name.</summary>
    public static readonly ChestId HiddenPart = new("StartPack.Hidden");

    private ContentPack Pack => new(gameConfiguration.GetInitialContentPack(), contentPackConfiguration, randomService);

    public ChestDropResult DropHiddenPart() =>
        new(HiddenPart, Pack.HiddenContent.Select(item => new ChestDropItem(Guid.NewGuid(), item)));

    /// <summary>Nobody can play without a hero, so the first one who is there stands in for a hidden one.</summary>
    public IReadOnlyList<IContent> DropContent()
    {
        var contents = Pack.DropContent().Select(item => item.Content).ToList();
        if (!contents.Exists(content => content is CharacterContent))
            contents.InsertRange(0, characterConfiguration.GetAllCharacters().Take(1).Select(hero => new CharacterContent(hero, level: 1)));
        return contents;
    }
}
