namespace Arena.Game.Skills.Projectiles;

/// <summary>Tags of effects that the game itself asks for.</summary>
public static class SpawnerConstants
{
    public const string HitEffect = "hitEffect";
    public const string DefendEffect = "defendEffect";
    public const string HealthEffect = "healthEffect";
    public const string VampirismEffect = "vampirismEffect";
    public const string DustLandEffect = "dustLandEffect";

    // Nothing asks for these, and no effect has their names.
    public const string DollarCollectEffect = "collectCashEffect";
    public const string WebEndEffect = "webEndEffect";
    public const string HitWebEffect = "hitWebEffect";
    public const string DustJumpEffect = "dustJumpEffect";
}
