using Arena.Common.Metagame.Entities;

namespace Arena.Game.Progress;

/// <summary>The meta-game's timers follow the world's clock, which a test can turn.</summary>
public sealed class WorldTimeProvider(World world) : IDateTimeProvider
{
    public DateTime UtcNow => world.Clock.UtcNow;
}
