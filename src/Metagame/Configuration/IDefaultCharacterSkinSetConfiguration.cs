namespace Arena.Common.Metagame.Configuration;

public interface IDefaultCharacterSkinSetConfiguration
{
    CharacterSkinId GetDefaultCharacterSkin(CharacterId characterId);
}
