/*
 * Carries the hero id and level of a loan, which ContentModel turns into an entry among the
 * temporary characters.
 */
namespace Arena.Common.Metagame.Core;

/// <summary>A hero lent for one level.</summary>
public sealed class TemporaryCharacterContent : IContent
{
    public TemporaryCharacterContent(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId);
        CharacterId = characterId;
        Level = level;
    }

    public CharacterId CharacterId { get; private set; }
    public int Level { get; private set; }

    /// <summary>
    /// The level plays no part, and a CharacterContent for the same hero does not match.
    /// </summary>
    public bool IsMatch(IContent? other) =>
        other is TemporaryCharacterContent content && content.CharacterId == CharacterId;

    public IContent Clone() => new TemporaryCharacterContent(CharacterId, Level);
}
