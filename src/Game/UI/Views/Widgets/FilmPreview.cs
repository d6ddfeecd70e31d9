using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Views.Widgets;

/// <summary>A looping film under a still. The still stays until the film has a first frame, and for good when there is no film.</summary>
public sealed class FilmPreview : Component
{
    public required VideoPlayer VideoPlayer { get; init; }
    public required RawImage RawImage { get; init; }
    public required Image PreviewImage { get; init; }

    public Sprite? Still
    {
        set
        {
            PreviewImage.Sprite = value;
            AutoPlay();
        }
    }

    public VideoClip? Clip
    {
        set
        {
            VideoPlayer.Clip = value;
            VideoPlayer.IsLooping = true;
            AutoPlay();
        }
    }

    /// <summary>What the film is drawn into. Null changes nothing.</summary>
    public PictureTarget? Target
    {
        set
        {
            if (value is null) return;
            VideoPlayer.Stop();
            VideoPlayer.Target = RawImage.Target = value;
            AutoPlay();
        }
    }

    protected override void OnCreated() => VideoPlayer.FrameReady += ShowFilm;

    protected override void OnEnabled() => AutoPlay();

    private void AutoPlay()
    {
        PreviewImage.Object.SetActive(PreviewImage.Sprite is not null);
        RawImage.IsEnabled = false;
        if (IsRunning) VideoPlayer.Play();
    }

    private void ShowFilm()
    {
        PreviewImage.Object.SetActive(false);
        RawImage.IsEnabled = true;
    }
}
