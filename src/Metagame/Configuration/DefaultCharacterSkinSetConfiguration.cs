namespace Arena.Common.Metagame.Configuration;

public sealed class DefaultCharacterSkinSetConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IDefaultCharacterSkinSetConfiguration
{
    public CharacterSkinId GetDefaultCharacterSkin(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return Config.DefaultCharacterSkinSet.FirstOrDefault(entry => entry.CharacterId == characterId)?.SkinId
            ?? throw new ConfigurationException($"Can't find default skin for character {characterId}");
    }
}
