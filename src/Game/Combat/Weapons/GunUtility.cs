namespace Arena.Game.Combat.Weapons;

public static class GunUtility
{
    /// <summary>A direction that misses the middle by up to the radius, sideways and upwards, at a distance.</summary>
    public static Vector3 GetSpread(RandomSource random, Vector3 spawnDirection, float spreadRadius, float distance)
    {
        var aside = new Vector3(random.GetRandom(spreadRadius), random.GetRandom(spreadRadius), 0);
        var aim = spawnDirection * (distance > 0 ? distance : 1);
        return (aim + Vector3.Transform(aside, Rotations.Look(aim))).NormalizedOrZero();
    }
}
