/*
 * Connects the data of a skill preview to its parts. Bound setters pass the name's key to the
 * localized text, and still, clip and target to the FilmPreview, which starts playback itself.
 * OnBind adds what has view models of its own: the icon and the combos.
 */
using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Views.Widgets;

/// <summary>Name, icon and film of a skill, and what to press for it.</summary>
public abstract class SkillPreviewViewBase<T> : ComponentViewBase<T> where T : SkillPreviewViewModel
{
    public required SkillIconView SkillIconView { get; init; }
    public required LocalizedTextMeshController Name { get; init; }
    public required FilmPreview Film { get; init; }
    public Transform? CombosParent { get; init; }

    public string SkillName
    {
        // Takes a phrase key, not the text to show.
        set => Name.SetKey(value);
    }

    public Sprite? SkillPreviewImage
    {
        set => Film.Still = value;
    }

    public VideoClip? SkillPreviewVideoClip
    {
        set => Film.Clip = value;
    }

    public PictureTarget? RenderTexture
    {
        set => Film.Target = value;
    }

    protected override void OnBind()
    {
        SkillIconView.Bind(Model.SkillIconViewModel);
        ShowEach(Model.ComboViewModels, CombosParent);
    }
}
