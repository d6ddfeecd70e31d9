namespace Arena.Engine.Motion;

/// <summary>What happens during a stretch of a timeline.</summary>
public interface ITimelineClip
{
    void Enter();

    /// <summary>Once a frame while the clip runs, with its share from 0 to 1.</summary>
    void Update(float share);

    void Leave();
}

/// <summary>Clips at their times. They may overlap; a long frame skips none.</summary>
public sealed class Timeline
{
    private readonly List<PlacedClip> _clips = [];
    private bool _isRunning;

    public float Length { get; private set; }

    public Timeline Add(float start, float length, ITimelineClip clip)
    {
        _clips.Add(new(start, length, clip));
        Length = Math.Max(Length, start + length);
        return this;
    }

    internal void Begin()
    {
        _isRunning = true;
        foreach (var clip in _clips) clip.Reset();
        Advance(0);
    }

    internal void Advance(float time)
    {
        // A clip may stop the whole timeline.
        for (var i = 0; i < _clips.Count && _isRunning; i++) _clips[i].Advance(time);
    }

    /// <summary>Leaves what is still running, so that every clip can put things back.</summary>
    internal void Stop()
    {
        _isRunning = false;
        foreach (var clip in _clips) clip.Stop();
    }

    private sealed class PlacedClip(float start, float length, ITimelineClip clip)
    {
        private bool _hasEntered;
        private bool _hasLeft;

        public void Reset() => _hasEntered = _hasLeft = false;

        public void Advance(float time)
        {
            if (_hasLeft || time < start) return;
            if (!_hasEntered)
            {
                _hasEntered = true;
                clip.Enter();
                if (_hasLeft) return;
            }

            clip.Update(length > 0 ? Math.Clamp((time - start) / length, 0, 1) : 1);
            if (time >= start + length) Stop();
        }

        public void Stop()
        {
            if (!_hasEntered || _hasLeft) return;
            _hasLeft = true;
            clip.Leave();
        }
    }
}
