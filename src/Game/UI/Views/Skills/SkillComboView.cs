using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Views.Skills;

/// <summary>One step of what to press for a skill: the button as often as it is pressed, and whether to tap or to hold it.</summary>
public sealed class SkillComboView : ComponentViewBase<SkillComboViewModel>
{
    private readonly List<SceneObject> _icons = [];
    private Container _container = null!;

    public required LocalizedTextMeshController Label { get; init; }
    public required string TapFrase { get; init; }
    public required string HoldFrase { get; init; }

    /// <summary>Where the pictures of the button stand.</summary>
    public required SceneObject IconsParent { get; init; }

    /// <summary>One picture of the button.</summary>
    public required Func<Sprite?, Template> Icon { get; init; }

    public void Construct(Container container) => _container = container;

    protected override void OnBind() => CreateIcons();

    private void CreateIcons()
    {
        foreach (var icon in _icons) icon.Destroy();
        _icons.Clear();
        Label.SetKey(Model.IsTap ? TapFrase : HoldFrase);
        var template = Icon(Model.Icon);
        for (var i = 0; i < Model.Count; i++)
        {
            // Through the container, because a key's cap may have a word on it.
            var icon = _container.Build(template, IconsParent);
            icon.SetActive(true);
            _icons.Add(icon);
        }
    }
}
