namespace Arena.Common.Metagame.Core;

/// <summary>Collected to unlock a hero.</summary>
public sealed class CharacterParts(CharacterId characterId, int amount)
    : CharacterResource<CharacterParts>(characterId, amount)
{
    public override Resource Clone() => new CharacterParts(CharacterId, Amount);
}
