using Arena.Game.Levels.Brain;
using Arena.Game.Units;

namespace Arena.Content.Tests.Fights;

/// <summary>All that enemies have in mind.</summary>
internal sealed class OneTarget(IUnit target) : IBotsBrainProvider, IBotsBrain
{
    public IBotsBrain Current => this;
    public IReadOnlyList<IUnit> Targets { get; } = [target];
    public int TokensLimit => 0;
    public int TotalAvailableTokens => 0;
    public IReadOnlyList<IBotGroup> Groups => [];

    public void Reset()
    {
    }

    public void SetConfiguration(IBrainConfig config)
    {
    }

    public void DeclareTargets(params IUnit[] targets)
    {
    }

    public void ClearTargets()
    {
    }

    public void SetPlay(bool isPlaying)
    {
    }

    public void RegisterBot(IBot bot)
    {
    }

    public void RemoveBot(IBot bot)
    {
    }

    public void ReturnToken(IAttackToken? token)
    {
    }
}
