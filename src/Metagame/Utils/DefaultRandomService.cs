/*
 * Serves IRandomService from one seeded Random, so the order of the draws matters for repeatable
 * results.
 */
namespace Arena.Common.Metagame.Utils;

/// <summary>The same seed always gives the same sequence.</summary>
public sealed class DefaultRandomService(int seed) : IRandomService
{
    private readonly Random _random = new(seed);

    /// <summary>
    /// Without a seed the hash of a new GUID becomes one, so separate instances will usually
    /// differ.
    /// </summary>
    public DefaultRandomService() : this(Guid.NewGuid().GetHashCode())
    {
    }

    public int Range(int minValue, int maxValue) => _random.Range(minValue, maxValue);
    public double Range(double minValue, double maxValue) => _random.Range(minValue, maxValue);
    public bool CheckChance(double chance) => _random.CheckChance(chance);
    public bool CheckChanceInPercents(int chance) => _random.CheckChanceInPercents(chance);
}
