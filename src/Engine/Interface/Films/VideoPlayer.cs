using Arena.Engine.Composition;
using Arena.Engine.Drawing;

namespace Arena.Engine.Interface.Films;

/// <summary>Shows a film in a picture target, for a raw image to show.</summary>
public sealed class VideoPlayer : Component, IUpdate
{
    /// <summary>Far below the world, each stage out of sight of the next.</summary>
    private const float Depth = -1000;
    private const float Distance = 100;

    private Container? _container;
    private VideoClip? _clip;
    private SceneObject? _stage;
    private float _time;
    private bool _isFrameDue;

    /// <summary>After a frame has been drawn, as long as <see cref="SendsFrameReadyEvents"/> is on.</summary>
    public event Action? FrameReady;

    public bool SendsFrameReadyEvents { get; set; }
    public bool IsLooping { get; set; }
    public bool PlaysOnEnable { get; set; } = true;
    public PictureTarget? Target { get; set; }
    public bool IsPlaying { get; private set; }

    public VideoClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value) return;
            Stop();
            _clip = value;
        }
    }

    public void Construct(Container container) => _container = container;

    /// <summary>Sets up the stage, so that the film can begin at once.</summary>
    public void Prepare()
    {
        if (_stage is not null || _clip?.Stage is not { } template) return;
        _stage = _container?.Build(template) ?? template.Build(World);
        _stage.Transform.Position = new Vector3(0, Depth, 0) + Vector3.UnitX * (Distance * World.Interface.TakeStagePlace());
    }

    /// <summary>Draws one frame and stands still.</summary>
    public void StepForward()
    {
        Prepare();
        Light();
        _isFrameDue = true;
    }

    public void Play()
    {
        if (_clip is null) return;
        Prepare();
        Light();
        IsPlaying = true;
    }

    /// <summary>The target keeps the last frame.</summary>
    public void Stop()
    {
        IsPlaying = false;
        _isFrameDue = false;
        _time = 0;
        _stage?.Destroy();
        _stage = null;
    }

    public void Update(float deltaTime)
    {
        if (!IsPlaying && !_isFrameDue) return;
        _isFrameDue = false;
        if (SendsFrameReadyEvents && _stage is not null) FrameReady?.Invoke();
        if (!IsPlaying)
        {
            _stage?.SetActive(false);
            return;
        }

        _time += deltaTime;
        if (_time < _clip!.Length) return;
        Stop();
        if (IsLooping) Play();
    }

    protected override void OnEnabled()
    {
        if (PlaysOnEnable) Play();
    }

    protected override void OnDisabled() => Stop();

    // It may have been prepared without ever being shown.
    protected override void OnDestroyed() => Stop();

    private void Light()
    {
        if (_stage is null) return;
        if (_stage.GetInChildren<Camera>(includeInactive: true) is { } camera) camera.Target = Target;
        _stage.SetActive(Target is not null);
    }
}
