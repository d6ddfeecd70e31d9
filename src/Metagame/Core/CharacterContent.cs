namespace Arena.Common.Metagame.Core;

public class CharacterContent : IContent
{
    public CharacterContent(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId);
        CharacterId = characterId;
        Level = level;
    }

    public CharacterId CharacterId { get; private set; }
    public int Level { get; private set; }

    public virtual bool IsMatch(IContent? other) =>
        other is CharacterContent content && content.CharacterId == CharacterId;

    public virtual IContent Clone() => new CharacterContent(CharacterId, Level);
}
