namespace Arena.Common.Metagame.Configuration;

/// <summary>A hidden hero is answered for as if it did not exist.</summary>
public interface ICharacterConfiguration
{
    int GetMaxLevel(CharacterId characterId);
    float GetBaseDamage(CharacterId characterId);

    /// <summary>From this level to the next; at level 0 it is the price of the hero.</summary>
    IPrice GetLevelUpPrice(CharacterId characterId, int currentLevel);

    IReadOnlyList<Stat> GetStats(CharacterId characterId, int level);
    bool IsExists(CharacterId characterId);
    IReadOnlyList<CharacterId> GetAllCharacters();
}
