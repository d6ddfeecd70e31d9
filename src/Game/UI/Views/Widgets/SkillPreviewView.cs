using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Views.Skills;

namespace Arena.Game.UI.Views.Widgets;

public sealed class SkillPreviewViewModel : ComponentViewModelBase, ISkillPreviewModel
{
    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");

    /// <summary>Key of the phrase with the name.</summary>
    [DataBinding(nameof(SkillPreviewView.SkillName))]
    public IReactiveProperty<string> SkillName { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(SkillPreviewView.SkillPreviewImage))]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(SkillPreviewView.SkillPreviewVideoClip))]
    public IReactiveProperty<VideoClip?> SkillPreviewVideoClip { get; } = new ReactiveProperty<VideoClip?>(null);

    /// <summary>What the film is drawn into.</summary>
    [DataBinding(nameof(SkillPreviewView.RenderTexture))]
    public IReactiveProperty<PictureTarget?> RenderTexture { get; } = new ReactiveProperty<PictureTarget?>(null);

    public SkillIconViewModel SkillIconViewModel { get; } = new();
    public IReactiveProperty<List<SkillComboViewModel>?> ComboViewModels { get; } = new ReactiveProperty<List<SkillComboViewModel>?>(null);
}

/// <summary>Name, icon and film of a skill, and what to press for it.</summary>
public sealed class SkillPreviewView : ComponentViewBase<SkillPreviewViewModel>
{
    public required SkillIconView SkillIconView { get; init; }
    public required LocalizedTextMeshController NameLabel { get; init; }
    public required FilmPreview Film { get; init; }
    public Transform? CombosParent { get; init; }

    public string SkillName
    {
        set => NameLabel.SetKey(value);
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
