/*
 * Keeps the running tweens and sequences and drives them from Step. Tweens go first and ended ones
 * are dropped; then the sequences advance, so one whose tween has just ended begins its next step
 * in the same frame. Whatever throws is killed and reported by itself, and the others go on.
 */
namespace Arena.Engine.Motion;

/// <summary>Steps all tweens of the world once a frame.</summary>
public sealed class Tweens
{
    private readonly Action<string, Exception> _report;
    private readonly List<Tween> _playing = [];
    private readonly List<TweenSequence> _sequences = [];

    internal Tweens(Action<string, Exception> report) => _report = report;

    /// <summary>Calls a method with a share from 0 to 1 that follows the easing. Ends silently when the target is destroyed.</summary>
    public Tween Play(object? target, float duration, Action<float> apply)
    {
        var tween = new Tween(target, duration, apply);
        _playing.Add(tween);
        return tween;
    }

    public Tween Value(object? target, float from, float to, float duration, Action<float> apply) =>
        Play(target, duration, share => apply(from + (to - from) * share));

    public TweenSequence Sequence(object? target = null)
    {
        var sequence = new TweenSequence(this, target);
        _sequences.Add(sequence);
        return sequence;
    }

    internal void Step(float scaled, float unscaled)
    {
        // Taken beforehand because a callback may add tweens while the loop runs; those are first
        // stepped in the next call.
        var count = _playing.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = _playing[i];
            try
            {
                tween.Step(scaled, unscaled);
            }
            catch (Exception error)
            {
                tween.Kill();
                _report(tween.ToString(), error);
            }
        }

        _playing.RemoveAll(static tween => !tween.IsPlaying);
        AdvanceSequences();
    }

    private void AdvanceSequences()
    {
        var count = _sequences.Count;
        for (var i = 0; i < count; i++)
        {
            var sequence = _sequences[i];
            try
            {
                sequence.Advance();
            }
            catch (Exception error)
            {
                // Also kills the tweens that the sequence still has running, and lets RemoveAll
                // below drop it, so that the error is not reported again each frame.
                sequence.Kill();
                _report(sequence.ToString(), error);
            }
        }

        _sequences.RemoveAll(static sequence => !sequence.IsPlaying);
    }
}
