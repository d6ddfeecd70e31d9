/*
 * Turns the current level into a row of indicators. A range of levels is fetched around it; the
 * last entry stands for the next location and gives only its icon, and the others fill one
 * indicator each. Indicator models are kept between showings, and their number is merely adjusted
 * to the range.
 */
using Arena.Game.Levels.Schemes;

namespace Arena.Game.UI.Windows.LevelStrip;

/// <summary>Fills the strip with the levels of the current location each time it is shown.</summary>
public sealed class LevelPackProgressViewMediator(
    ICampaignProgressProvider progressProvider, IConfigProviderService configs, IPromoCharactersService promoCharacters,
    IAssetDatabase assets, HeroSprites heroSprites, ILogger logger)
    : WindowMediator<LevelPackProgressPopupViewModel>
{
    public const string HiddenHeroSprite = "Promo_Character_Hidden";
    public const string CompletedHiddenHeroSprite = "Promo_Character_Completed_Hidden";

    private LevelPackProgressViewModel Progress => ViewModel.Progress;

    protected override void OnEnable()
    {
        Show();
        var current = progressProvider.Get().CurrentLevel;
        var structure = new LevelsStructureProvider(configs.Get<LevelsGeneratorConfig>());
        var currentIndex = 0;
        // Sets currentIndex to the place of the current level in the list, from which the numbers
        // below are counted.
        var levels = new SceneProgressRangeProvider(structure, addLastLevel: true).GetLevelsRange(current, ref currentIndex);
        // The extra entry at the end gets no indicator, hence the count of one less below.
        ShowNextScene(levels[^1]);

        var (indicators, count) = (Progress.Indicators, levels.Count - 1);
        while (indicators.Count < count) indicators.Add(new());
        while (indicators.Count > count) indicators.RemoveAt(indicators.Count - 1);
        // With level 12 current at index 2, the indicators 0, 1 and 2 get the numbers 10, 11 and
        // 12.
        for (var i = 0; i < count; i++) Fill(indicators[i], levels[i], current + i - currentIndex, current);
        // A level without a family gives an empty key instead of null.
        Progress.LocationName.Value = structure.GetLevelFamily(current)?.FamilyId ?? "";
    }

    private void ShowNextScene(LevelStructure level)
    {
        // A failed icon lookup is only logged: the picture stays as it was, and OnEnable goes on
        // to fill the indicators.
        try
        {
            Progress.NextScene.Value = configs.Get<SceneIconsDictionary>().Get(level.Scene.Scene);
        }
        catch (Exception error)
        {
            logger.Error("The icon of the next location", error);
        }
    }

    private void Fill(LevelPackProgressIndicatorViewModel indicator, LevelStructure level, int number, int current)
    {
        // Whoever has bought the hero keeps the picture on the level that he has won.
        var isPromo = number < current ? promoCharacters.HasOffer(number) : promoCharacters.CanOffer(number);
        // The level's own image goes before the promo picture. With neither, the old value stays,
        // which does not show on a regular level because the view uses the picture only for boss
        // and promo levels.
        if ((level.LevelImage ?? (isPromo ? PromoImage(number, number < current) : null)) is { } image) indicator.LevelImage.Value = image;
        // The flags add up, but Complete and Current exclude each other: a level is either below
        // the current number or equal to it.
        var state = LevelIndicatorState.Default;
        if (level.IsBoss) state |= LevelIndicatorState.Boss;
        if (isPromo) state |= LevelIndicatorState.PromoCharacter;
        if (number < current) state |= LevelIndicatorState.Complete;
        if (number == current) state |= LevelIndicatorState.Current;
        indicator.IndicatorState.Value = state;
        indicator.LevelNumber.Value = number;
    }

    /// <summary>
    /// A hidden hero gets a shared sprite by asset name, and his own skin is not asked for. Both
    /// branches have a separate picture for a completed level.
    /// </summary>
    private Sprite? PromoImage(int level, bool isComplete) =>
        promoCharacters.IsOfferCharacterHidden(level)
            ? assets.GetSpriteAsset(new(isComplete ? CompletedHiddenHeroSprite : HiddenHeroSprite)).Sprite
            : heroSprites.Get(
                promoCharacters.GetOfferCharacter(level), skin => isComplete ? skin.PromoLevelCompletedSprite : skin.PromoLevelSprite);
}
