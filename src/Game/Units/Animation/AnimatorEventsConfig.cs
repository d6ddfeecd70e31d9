namespace Arena.Game.Units.Animation;

/// <summary>What clips call out, for skills to act on.</summary>
public static class AnimatorEventsConfig
{
    /// <summary>The blow lands.</summary>
    public const string CHECK_FOR_HIT = "check4Hit";

    public const string CHECK_FOR_SPECIAL_HIT = "check4Special";

    /// <summary>From here on everything in the way is hit, until the end.</summary>
    public const string CHECK_FOR_HIT_START = "check4HitStart";

    public const string CHECK_FOR_HIT_END = "check4HitEnd";
    public const string WEB_SPAWN = "spawnWeb";
    public const string WEB_DESPAWN = "despawnWeb";
    public const string WEB_SHOOT = "webShoot";

    /// <summary>The hand lets go.</summary>
    public const string THROW = "throw";

    public const string PICKUP = "pickUp";
    public const string EQUIP_WEAPON = "equipWeapon";
    public const string UNEQUIP_WEAPON = "unequipWeapon";
    public const string START_EVASION = "addEvasion";
    public const string STOP_EVASION = "removeEvasion";
    public const string START_MOVE = "startMove";
    public const string START_JUMP = "startJump";
    public const string STOP_MOVE = "stopMove";
    public const string SHOOT = "shoot";
}
