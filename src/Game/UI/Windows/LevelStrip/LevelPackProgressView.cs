/*
 * Draws the strip's content from its model. Binding hands the model's collection to the indicator
 * list, and the add and remove methods carry changes into that same list, while name and picture
 * arrive through setters.
 */
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.LevelStrip;

/// <summary>The location's name, its levels in a row, and the location that follows.</summary>
public sealed class LevelPackProgressView : ComponentViewBase<LevelPackProgressViewModel>
{
    public required LocalizedTextMeshController LocationNameText { get; init; }
    public required Image NextSceneImage { get; init; }

    /// <summary>A row that fits its content.</summary>
    public required Transform IndicatorsParent { get; init; }

    public Sprite? NextScene
    {
        set => NextSceneImage.Sprite = value;
    }

    public string LocationName
    {
        // Takes a localization key, not the finished name.
        set => LocationNameText.SetKey(value);
    }

    /// <summary>
    /// Built on first use and then kept, so showing, adding and removing work on the same views.
    /// </summary>
    private ItemViews<LevelPackProgressIndicatorViewModel> Indicators => field ??= new(ComponentFactory, IndicatorsParent);

    public void AddIndicator(LevelPackProgressIndicatorViewModel indicator) => Indicators.Add(indicator);
    public void RemoveIndicator(LevelPackProgressIndicatorViewModel indicator) => Indicators.Remove(indicator);

    protected override void OnBind() => Indicators.Show(Model.Indicators);
}
