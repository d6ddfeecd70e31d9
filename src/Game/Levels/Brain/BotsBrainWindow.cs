/*
 * Construct must run before the properties are read; reading them can itself create the brain,
 * through the provider's Current.
 */
namespace Arena.Game.Levels.Brain;

/// <summary>Exposes the current brain for inspection.</summary>
public sealed class BotsBrainWindow : Component
{
    private IBotsBrainProvider _brainProvider = null!;

    public IBotsBrain Brain => _brainProvider.Current;
    public IReadOnlyList<IBotGroup> Groups => Brain.Groups;

    public void Construct(IBotsBrainProvider brainProvider) => _brainProvider = brainProvider;
}
