using Arena.Game.Levels.Brain;

namespace Arena.Game.Combat;

public sealed class EnemyCombatManager : CombatManager
{
    private IBotsBrainProvider _botsBrainProvider = null!;

    /// <summary>All enemies share their targets.</summary>
    public override IReadOnlyList<IUnit> EnemyAround => _botsBrainProvider.Current.Targets;

    public void Construct(IBotsBrainProvider botsBrainProvider) => _botsBrainProvider = botsBrainProvider;
}
