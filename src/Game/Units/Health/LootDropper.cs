/*
 * Collects resources, merging those that match, and on Drop has the loot manager spawn each at the
 * unit's position for the given target. Construct has to come before the first Drop.
 */
using Arena.Game.Skills.Loot;

namespace Arena.Game.Units.Health;

/// <summary>What a unit carries until somebody takes it from him.</summary>
public sealed class LootDropper : UnitComponent
{
    private static readonly Vector3 IntoTheChest = new(0, 0.5f, 0);

    private readonly List<IResource> _loot = [];
    private ISpawnLootManager _spawnLootManager = null!;

    public IReadOnlyList<IResource> Loot => _loot;

    public void Construct(ISpawnLootManager spawnLootManager) => _spawnLootManager = spawnLootManager;

    /// <summary>More of what is there already is counted together.</summary>
    public void AddLoot(IResource resource)
    {
        // The sum replaces the old entry in its place, so a matching resource takes no second one.
        var known = _loot.FindIndex(resource.IsMatch);
        if (known < 0) _loot.Add(resource);
        else _loot[known] = Resource.Add(_loot[known], resource);
    }

    public void Drop(Transform target)
    {
        foreach (var resource in _loot)
            _spawnLootManager.Spawn(resource.ToResourceId(World.Logger), Transform.Position, resource.Amount, target, IntoTheChest);
        // Without this a second Drop would spawn the same loot again.
        ResetLoot();
    }

    public void ResetLoot() => _loot.Clear();
}
