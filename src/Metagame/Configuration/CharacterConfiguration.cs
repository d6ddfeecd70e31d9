using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class CharacterConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), ICharacterConfiguration
{
    public int GetMaxLevel(CharacterId characterId) => Find(characterId).Levels.Max(entry => entry.Level);
    public float GetBaseDamage(CharacterId characterId) => Find(characterId).BaseDamage;

    public IPrice GetLevelUpPrice(CharacterId characterId, int currentLevel) =>
        FindLevel(characterId, currentLevel).LevelUpPrice
        ?? throw new ConfigurationException($"{characterId} has no price at level {currentLevel}");

    public IReadOnlyList<Stat> GetStats(CharacterId characterId, int level) => FindLevel(characterId, level).Stats;

    public bool IsExists(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return Config.HasCharacter(characterId);
    }

    public IReadOnlyList<CharacterId> GetAllCharacters() => [.. Config.VisibleCharacters.Select(character => character.Id)];

    private CharacterConfig Find(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return Config.VisibleCharacters.GetSingle(character => character.Id == characterId, "with id", characterId);
    }

    private CharacterLevelConfig FindLevel(CharacterId characterId, int level) =>
        Find(characterId).Levels.GetSingle(entry => entry.Level == level, "with level", level);
}
