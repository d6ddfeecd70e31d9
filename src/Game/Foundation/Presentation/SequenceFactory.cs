using Arena.Engine.Motion;

namespace Arena.Game.Foundation.Presentation;

public static class SequenceFactory
{
    /// <summary>Plays tweens one after the other in real time, for as long as the owner lives.</summary>
    public static TweenSequence Create(Transform owner, params ReadOnlySpan<Func<Tween>> tweens)
    {
        var sequence = owner.Object.World.Tweens.Sequence(owner).Unscaled();
        foreach (var tween in tweens) sequence.Then(tween);
        return sequence;
    }
}
