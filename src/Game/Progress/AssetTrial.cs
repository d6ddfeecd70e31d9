/*
 * Offers three checks that build their configuration readers directly on a candidate configuration
 * and look up the skin of each hero, the preview of each skill and the pictures of each shop
 * product. GameConfigModifier hands them to its trial, where an exception makes it drop the patch.
 */
namespace Arena.Game.Progress;

/// <summary>Asks for the skins, pictures and films that a changed configuration names, as the lobby will.</summary>
public sealed class AssetTrial(IAssetDatabase assets, ICharacterSkinSetConfig skins)
{
    public IEnumerable<Action<IGameConfigProvider>> Questions => [AskForHeroes, AskForSkills, AskForProducts];

    private void AskForHeroes(IGameConfigProvider config) => ShowAll(new CharacterConfiguration(config).GetAllCharacters(), hero =>
        skins.GetCharacterSkinConfig(new DefaultCharacterSkinSetConfiguration(config).GetDefaultCharacterSkin(hero)));

    private void AskForSkills(IGameConfigProvider config)
    {
        var skills = new SkillConfiguration(config);
        var previews = new SkillPreviews(skills, assets);
        // The view model is thrown away after filling; what counts is whether the filling throws.
        ShowAll(new CharacterConfiguration(config).GetAllCharacters().SelectMany(skills.GetAllSkills), skill =>
            previews.Fill(new SkillDetailsViewModel(), skill, default));
    }

    private void AskForProducts(IGameConfigProvider config)
    {
        var products = new ShopProductConfiguration(config);
        ShowAll(new ShopConfiguration(config).GetAllProducts(), offer =>
        {
            assets.GetSpriteAsset(products.GetIconId(offer));
            assets.GetSpriteAsset(products.GetContentPreviewId(offer));
        });
    }

    /// <summary>
    /// Stops at the first thing that fails. Only the call of show is wrapped: an error raised while
    /// the sequence itself is being enumerated passes through unchanged.
    /// </summary>
    private static void ShowAll<T>(IEnumerable<T> things, Action<T> show)
    {
        foreach (var thing in things)
            try
            {
                show(thing);
            }
            catch (Exception error)
            {
                throw new ConfigurationException($"{thing} can't be shown: {error.Message}", error);
            }
    }
}
