using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Views.Skills;

namespace Arena.Game.UI.Views.Widgets;

public sealed class SkillPreviewViewModel : ComponentViewModelBase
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
}

/// <summary>Name, sign and film of a skill.</summary>
public sealed class SkillPreviewView : ComponentViewBase<SkillPreviewViewModel>
{
    public required SkillIconView SkillIconView { get; init; }
    public required LocalizedTextMeshController NameLabel { get; init; }
    public required VideoPlayer VideoPlayer { get; init; }
    public required RawImage RawImage { get; init; }

    /// <summary>Lies over the film until it begins.</summary>
    public required Image PreviewImage { get; init; }

    public string SkillName
    {
        set => NameLabel.SetKey(value);
    }

    public Sprite? SkillPreviewImage
    {
        set
        {
            PreviewImage.Object.SetActive(value is not null);
            PreviewImage.Sprite = value;
        }
    }

    public VideoClip? SkillPreviewVideoClip
    {
        set
        {
            VideoPlayer.Clip = value;
            VideoPlayer.IsLooping = true;
            StartAutoPlay();
        }
    }

    public PictureTarget? RenderTexture
    {
        set
        {
            if (value is not null) VideoPlayer.Target = RawImage.Target = value;
        }
    }

    protected override void OnBind() => SkillIconView.Bind(Model.SkillIconViewModel);

    protected override void OnEnabled() => StartAutoPlay();

    private void StartAutoPlay()
    {
        Object.StopRoutines();
        StartRoutine(VideoPlayer.AutoPlay(PreviewImage));
    }
}
