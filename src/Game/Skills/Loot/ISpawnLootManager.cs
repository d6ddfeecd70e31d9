namespace Arena.Game.Skills.Loot;

/// <summary>Lets loot burst out of a body and fly to whoever earned it. For show: nobody gets richer by it.</summary>
public interface ISpawnLootManager
{
    void Spawn(ResourceId resource, Vector3 point, int count, Transform target, Vector3 targetOffset);
}
