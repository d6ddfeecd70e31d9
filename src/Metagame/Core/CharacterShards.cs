namespace Arena.Common.Metagame.Core;

public sealed class CharacterShards(CharacterId characterId, int amount)
    : CharacterResource<CharacterShards>(characterId, amount)
{
    public override Resource Clone() => new CharacterShards(CharacterId, Amount);
}
