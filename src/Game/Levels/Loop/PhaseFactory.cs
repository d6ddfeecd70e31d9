/*
 * Turns the settings of a phase into the phase that plays them, choosing its class by the type of
 * the settings and letting the container create it.
 */
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Waves;

namespace Arena.Game.Levels.Loop;

public interface IPhaseFactory
{
    /// <summary>None for settings that no phase belongs to.</summary>
    IPhase? Build(IPhaseConfig config);
}

public sealed class PhaseFactory(Container container, ILogger logger) : IPhaseFactory
{
    /// <summary>
    /// Looked up by exact type, so a derived config needs an entry of its own. Each phase listed
    /// must accept its config in the constructor.
    /// </summary>
    private static readonly Dictionary<Type, Type> PhaseOfConfig = new()
    {
        [typeof(EmptyPhaseConfig)] = typeof(EmptyPhase),
        [typeof(WavesPhaseConfig)] = typeof(WavesPhase),
    };

    public IPhase? Build(IPhaseConfig config)
    {
        if (PhaseOfConfig.TryGetValue(config.GetType(), out var phase)) return (IPhase)container.Create(phase, config);
        logger.Error($"Phase for {config.GetType().Name} not found");
        return null;
    }
}
