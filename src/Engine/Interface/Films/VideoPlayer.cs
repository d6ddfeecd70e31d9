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

    /// <summary>After a frame has been drawn into the target.</summary>
    public event Action? FrameReady;

    public bool IsLooping { get; set; }
    public bool PlaysOnEnable { get; set; } = true;
    public bool IsPlaying { get; private set; }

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
        _film?.Dispose();
        (_film, IsPlaying, _hasBegun, _timeLeft) = (null, false, false, 0);
    }

    /// <summary>For the renderer: the camera whose view belongs into the target now, or null when there is nothing new.</summary>
    public Camera? FindDueFrame()
    {
        if (!IsPlaying || Target is null) return null;
        _film ??= Clip!.Start!(Target, World.Logger);
        return _hasBegun && !_isFrameDue ? null : _film.Camera;
    }

    /// <summary>For the renderer. The film stands still until its first frame has been drawn.</summary>
    public void OnFrameDrawn()
    {
        (_hasBegun, _isFrameDue) = (true, false);
        FrameReady?.Invoke();
    }

    public void Update(float deltaTime)
    {
        if (!_hasBegun) return;

        // Rounding keeps a frame that is a little short from losing its step.
        _timeLeft = Math.Min(_timeLeft + World.Clock.UnscaledDeltaTime, MostStepsInAFrame * FrameLength);
        for (; _timeLeft > FrameLength / 2; _timeLeft -= FrameLength)
        {
            _film!.Step();
            _isFrameDue = true;
        }

        if (!_film!.IsOver) return;
        Stop();
        if (IsLooping) Play();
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
}
