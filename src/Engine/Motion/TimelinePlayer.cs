/*
 * Advances one timeline by frame time times speed until its end, a replacement or a disable stops
 * it.
 */
namespace Arena.Engine.Motion;

/// <summary>Plays a timeline on a scene object.</summary>
public sealed class TimelinePlayer : Component, IUpdate
{
    private Timeline? _timeline;
    private float _time;

    public float Speed { get; set; } = 1;
    public bool IsPlaying => _timeline is not null;

    public void Play(Timeline timeline)
    {
        Stop();
        _timeline = timeline;
        _time = 0;
        timeline.Begin();
    }

    public void Stop()
    {
        var timeline = _timeline;
        // Cleared before the clips leave, so a Stop from one of them does nothing.
        _timeline = null;
        timeline?.Stop();
    }

    public void Update(float deltaTime)
    {
        if (_timeline is not { } timeline) return;
        _time += deltaTime * Speed;
        timeline.Advance(_time);
        // During the advance a clip may have started another timeline, which must not be stopped
        // here.
        if (_time >= timeline.Length && _timeline == timeline) Stop();
    }

    protected override void OnDisabled() => Stop();
}
