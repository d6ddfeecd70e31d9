/*
 * Builds a new searcher per call, ranking targets by the settings from the config provider.
 */
namespace Arena.Game.Skills.Search;

public sealed class UnitSearcherFactory(IConfigProviderService configProvider) : IUnitSearcherFactory
{
    public IUnitSearcher Create(IUnit owner, SearchUnitConfig config) =>
        new UnitSearcher(owner, config, configProvider.Get<TargetsSearchConfig>());
}
