using Arena.Engine.Drawing;

namespace Arena.Engine.Interface.Films;

/// <summary>
/// Plays a film into a picture target, for a raw image to show. The film is started by the first renderer that asks for a frame,
/// so a world without a window plays none.
/// </summary>
public sealed class VideoPlayer : DrawnComponent, IUpdate
{
    private const float FrameLength = 1 / 60f;

    /// <summary>On a slow machine the film slows down rather than the game.</summary>
    private const int MostStepsInAFrame = 2;

    private IFilm? _film;
    private bool _hasBegun;
    private bool _isFrameDue;
    private float _timeLeft;
    private float _waited;

    /// <summary>After a frame has been drawn into the target.</summary>
    public event Action? FrameReady;

    public bool IsLooping { get; set; }
    public bool PlaysOnEnable { get; set; } = true;
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from <see cref="Play"/> until the film is started. A loop does not wait again.</summary>
    public float Delay { get; init; }

    /// <summary>Seconds in which <see cref="Cover"/> closes before each showing, and in which it opens again.</summary>
    public float CoverTime { get; init; }

    /// <summary>From 0 to 1: how much of the picture a transition should hide. Showings begin and end at 1.</summary>
    public float Cover { get; private set; }

    /// <summary>A showing has drawn its first frame and has not reached its end.</summary>
    public bool IsUnderway => _hasBegun && !_film!.IsOver;

    private bool IsCovered => CoverTime <= 0 || Cover >= 1;

    /// <summary>Another one counts from the next showing on.</summary>
    public PictureTarget? Target { get; set; }

    /// <summary>Another clip stops the player.</summary>
    public VideoClip? Clip
    {
        get;
        set
        {
            if (field != value) Stop();
            field = value;
        }
    }

    public void Play() => IsPlaying = Clip?.Start is not null;

    /// <summary>The target keeps the last frame.</summary>
    public void Stop()
    {
        EndShowing();
        (IsPlaying, Cover, _waited) = (false, 0, 0);
    }

    /// <summary>For the renderer: the camera whose view belongs into the target now, or null when there is nothing new.</summary>
    public Camera? FindDueFrame()
    {
        if (!IsPlaying || Target is null || _waited < Delay) return null;
        _film ??= Clip!.Start!(Target, World.Logger);
        return (_hasBegun ? _isFrameDue : IsCovered) ? _film.Camera : null;
    }

    /// <summary>For the renderer. The film stands still until its first frame has been drawn.</summary>
    public void OnFrameDrawn()
    {
        (_hasBegun, _isFrameDue) = (true, false);
        FrameReady?.Invoke();
    }

    public void Update(float deltaTime)
    {
        if (!IsPlaying) return;
        var seconds = Math.Min(World.Clock.UnscaledDeltaTime, MostStepsInAFrame * FrameLength);
        _waited += seconds;
        if (_film?.Camera is not null && CoverTime > 0) Cover = Math.Clamp(Cover + (IsUnderway ? -seconds : seconds) / CoverTime, 0, 1);
        if (!_hasBegun) return;

        // Rounding keeps a frame that is a little short from losing its step.
        _timeLeft = Math.Min(_timeLeft + seconds, MostStepsInAFrame * FrameLength);
        for (; _timeLeft > FrameLength / 2; _timeLeft -= FrameLength)
        {
            _film!.Step();
            _isFrameDue = true;
        }

        if (!_film!.IsOver || !IsCovered) return;
        if (IsLooping) EndShowing();
        else Stop();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysOnEnable) Play();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Stop();
    }

    private void EndShowing()
    {
        _film?.Dispose();
        (_film, _hasBegun, _timeLeft) = (null, false, 0);
    }
}
