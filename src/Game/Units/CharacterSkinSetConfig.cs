/*
 * Finds a skin by its id, which is checked for being empty before the list is searched for a
 * match.
 */
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Utils;

namespace Arena.Game.Units;

public sealed class CharacterSkinSetConfig : ListAsset<CharacterSkinConfig>, ICharacterSkinSetConfig
{
    public CharacterSkinConfig GetCharacterSkinConfig(CharacterSkinId id)
    {
        AssertUtils.NotEmpty(id, "skinId");
        return this.GetSingle(skin => skin.Id == id, "with id", id);
    }
}
