using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>One step of what to press for a skill: the button as often as it is pressed, and whether to tap or to hold it.</summary>
public sealed class SkillComboView : ComponentViewBase<SkillComboViewModel>
{
    private readonly List<SceneObject> _icons = [];

    public required LocalizedTextMeshController Label { get; init; }
    public required string TapFrase { get; init; }
    public required string HoldFrase { get; init; }

    /// <summary>Adds one picture of a button to the step, and returns it.</summary>
    public required Func<Sprite?, SceneObject> AddIcon { get; init; }

    protected override void OnBind() => CreateIcons();

    private void CreateIcons()
    {
        foreach (var icon in _icons) icon.Destroy();
        _icons.Clear();
        Label.SetKey(Model.IsTap ? TapFrase : HoldFrase);
        for (var i = 0; i < Model.Count; i++) _icons.Add(AddIcon(Model.Icon));
    }
}
