using Arena.Engine.Motion;

namespace Arena.Game.Units.Webs;

/// <summary>What a web line does during a stretch of a written scene.</summary>
/// <param name="Start">Seconds from the beginning of the track.</param>
/// <param name="Duration">In seconds.</param>
/// <param name="State">Growing, holding or falling.</param>
/// <param name="Behaviour">What the line is like.</param>
public sealed record MathWebClip(float Start, float Duration, WebState State, MathWebData Behaviour)
{
    public Transform? SpawnAnchor { get; init; }
    public Transform? ConnectionAnchor { get; init; }

    /// <summary>Seconds in which it comes up.</summary>
    public float EaseIn { get; init; }

    /// <summary>Seconds in which it goes away.</summary>
    public float EaseOut { get; init; }

    /// <summary>0 outside, 1 where it holds alone.</summary>
    public float WeightAt(float time)
    {
        var (since, left) = (time - Start, Start + Duration - time);
        if (since < 0 || left < 0) return 0;
        return MathF.Min(EaseIn > 0 ? MathF.Min(1, since / EaseIn) : 1, EaseOut > 0 ? MathF.Min(1, left / EaseOut) : 1);
    }
}

/// <summary>Plays the clips of one web line, as a part of a timeline. Of two at a time the later one in the list counts.</summary>
public sealed class MathWebTrack(TimelineMathWebController webController, params MathWebClip[] clips) : ITimelineClip
{
    // Where it held last is where it falls from.
    private Vector3 _start;
    private Vector3 _finish;

    public float Length { get; } = clips.Length == 0 ? 0 : clips.Max(clip => clip.Start + clip.Duration);

    public void Enter()
    {
    }

    public void Update(float share)
    {
        var time = share * Length;
        for (var i = clips.Length - 1; i >= 0; i--)
        {
            if (clips[i].WeightAt(time) is not (> 0 and var weight)) continue;
            Show(clips[i], weight);
            return;
        }

        Leave();
    }

    public void Leave() => Show(WebState.None, 0, 0, default, default);

    private void Show(MathWebClip clip, float weight)
    {
        var from = clip.SpawnAnchor?.Position ?? Vector3.Zero;
        var to = clip.ConnectionAnchor?.Position ?? Vector3.Zero;
        if (clip.State == WebState.Spawned) (_start, _finish) = (from, to);
        if (clip.State == WebState.Destroy) (from, to) = (_start, _finish);
        webController.Data = clip.Behaviour;
        Show(clip.State, clip.Duration, weight, from, to);
    }

    private void Show(WebState state, float duration, float progress, Vector3 from, Vector3 to)
    {
        webController.State = state;
        webController.UpdateProgress(duration, progress, from, to);
    }
}
