/*
 * Finds nobody, whatever it is asked; SearchUnitConfig.GetScanner falls back to it when no volume
 * fits the scan method.
 */
namespace Arena.Game.Skills.Search;

/// <summary>Of searches without a volume.</summary>
public sealed class MockVolumeScanner : IVolumeScanner
{
    public IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> candidates) => [];

    public IReadOnlyList<Transform> GetTargets(
        Transform origin, Vector3 originOffset, IReadOnlyList<Transform> targets, Vector3 forwardDirection) => [];
}
