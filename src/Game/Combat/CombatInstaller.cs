using Arena.Game.Combat.Blows;
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Targets;

namespace Arena.Game.Combat;

/// <summary>What all fighters share. Needs the foundation and the settings of the meta-game.</summary>
public sealed class CombatInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Getter<ICounterReactionsConfigurations>(asking => asking.Resolve<IConfigProviderService>().Get<CounterReactionsConfig>());
        container.Single<CombatMessagesReceiver>().As<ICombatMessagesReceiver>();
        container.Single<ComboMeterInfoProvider>().As<IComboMeterInfoProvider>();
        container.Single<ActiveEnemyProvider>().As<IActiveEnemyProvider>();
        container.Single<TargetSelector>().As<ITargetSelector>();
        container.Single<UnitReactionsFactory>().As<IUnitReactionsFactory>();
        container.Single<BlowDirector>().AsInterfaces();
    }
}
