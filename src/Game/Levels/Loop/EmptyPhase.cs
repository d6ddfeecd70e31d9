/*
 * A phase without content, which lets a level go straight on to the next one and, with its weight
 * of 0, leaves the progress unchanged.
 */
using Arena.Game.Levels.Schemes;

namespace Arena.Game.Levels.Loop;

public sealed record EmptyPhaseConfig : IPhaseConfig;

/// <summary>Is over as soon as it begins.</summary>
public sealed class EmptyPhase(EmptyPhaseConfig config) : AbstractPhase<EmptyPhaseConfig>(config)
{
    public override float ImpactToProgress => 0;

    /// <summary>
    /// Completes inside the call, so listeners must subscribe before Enter, as the level loop does.
    /// </summary>
    public override void Enter() => CompletePhase();

    public override IEnumerator Clear()
    {
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        yield return new PrepareResponse(PrepareResponseType.Default);
    }
}
