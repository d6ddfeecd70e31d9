namespace Arena.Engine.Audio;

/// <summary>A sound that was started. Once it has ended, or if it never began, changes do nothing.</summary>
public readonly struct Playback
{
    private readonly Voice? _voice;
    private readonly int _turn;

    internal Playback(Voice voice)
    {
        _voice = voice;
        _turn = voice.Turn;
    }

    public bool IsPlaying => _voice is { IsPlaying: true, IsStopping: false } && _voice.Turn == _turn;

    public void Change(SpatialGain hearing)
    {
        if (IsPlaying) _voice!.Hearing = hearing;
    }

    public void Stop()
    {
        if (IsPlaying) _voice!.Stop();
    }
}
