using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Views.Widgets;

/// <summary>Name, icon and film of a skill, and what to press for it.</summary>
public class SkillPreviewViewModel : ComponentViewModelBase, ISkillPreviewModel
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
