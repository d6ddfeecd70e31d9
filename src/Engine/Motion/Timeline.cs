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
    private readonly List<Placed> _clips = [];

    public float Length { get; private set; }

    public Timeline Add(float start, float length, ITimelineClip clip)
    {
        _clips.Add(new(start, Math.Max(1e-4f, length), clip));
        Length = Math.Max(Length, start + length);
        return this;
    }

    internal void Advance(float from, float to)
    {
        foreach (var placed in _clips)
        {
            var end = placed.Start + placed.Length;
            var enters = from <= placed.Start && to > placed.Start || from < 0 && placed.Start <= 0;
            if (enters && !placed.IsEntered) placed.Enter();
            if (!placed.IsEntered) continue;
            placed.Clip.Update(Math.Clamp((to - placed.Start) / placed.Length, 0, 1));
            if (to >= end) placed.Leave();
        }
    }

    /// <summary>Leaves what is still running, so that every clip can put things back.</summary>
    internal void Stop()
    {
        foreach (var placed in _clips)
            if (placed.IsEntered)
                placed.Leave();
    }

    private sealed class Placed(float start, float length, ITimelineClip clip)
    {
        public float Start => start;
        public float Length => length;
        public ITimelineClip Clip => clip;
        public bool IsEntered { get; private set; }

        public void Enter()
        {
            IsEntered = true;
            clip.Enter();
        }

        public void Leave()
        {
            IsEntered = false;
            clip.Leave();
        }
    }
}
