using Arena.Engine.Motion;

namespace Arena.Game.Units.Webs;

/// <summary>What a web line does during a stretch of a timeline.</summary>
/// <param name="Start">Seconds from the beginning of the track.</param>
/// <param name="Duration">In seconds.</param>
/// <param name="State">Growing, holding or falling.</param>
/// <param name="Behaviour">What the line is like.</param>
public sealed record MathWebClip(float Start, float Duration, WebState State, IMathWebData Behaviour)
{
    public Transform? SpawnAnchor { get; init; }
    public Transform? ConnectionAnchor { get; init; }

    /// <summary>Seconds in which its weight rises to 1.</summary>
    public float EaseIn { get; init; }

    /// <summary>Seconds in which its weight falls to 0.</summary>
    public float EaseOut { get; init; }

    /// <summary>0 outside the clip.</summary>
    public float WeightAt(float time)
    {
        var (since, left) = (time - Start, Start + Duration - time);
        if (since < 0 || left < 0) return 0;
        return MathF.Min(EaseIn > 0 ? MathF.Min(1, since / EaseIn) : 1, EaseOut > 0 ? MathF.Min(1, left / EaseOut) : 1);
    }
}

/// <summary>Plays the clips of one web line, as a part of a timeline. Of overlapping clips the later in the list wins.</summary>
public sealed class MathWebTrack(TimelineMathWebController webController, params MathWebClip[] clips) : ITimelineClip
{
    // The ends of the last attached clip; a released web falls from there.
    private Vector3 _start;
    private Vector3 _finish;

    public float Length { get; } = clips.Length == 0 ? 0 : clips.Max(clip => clip.Start + clip.Duration);

    public void Enter()
    {
    }

    public void Update(float share)
    {
        var time = share * Length;
        var (from, to, progress) = (Vector3.Zero, Vector3.Zero, 0f);
        MathWebClip? winner = null;
        foreach (var clip in clips)
        {
            if (clip.WeightAt(time) is not (> 0 and var weight)) continue;
            (winner, progress) = (clip, weight);
            from = clip.SpawnAnchor?.Position ?? from;
            to = clip.ConnectionAnchor?.Position ?? to;
            if (clip.State == WebState.Spawned) (_start, _finish) = (from, to);
        }

        if (winner?.State == WebState.Destroy) (from, to) = (_start, _finish);
        Show(winner, progress, from, to);
    }

    public void Leave() => Show(null, 0, default, default);

    private void Show(MathWebClip? clip, float progress, Vector3 from, Vector3 to)
    {
        webController.Init(clip?.Behaviour, clip?.State ?? WebState.None);
        webController.UpdateProgress(clip?.Duration ?? 0, progress, from, to);
    }
}
