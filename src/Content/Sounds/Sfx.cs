namespace Arena.Content.Sounds;

/// <summary>The keys of all sound effects, in alphabetical order.</summary>
public static class Sfx
{
    public const string AirDash = "air.dash";
    public const string AirFist = "air.fist";
    public const string AirLeg = "air.leg";
    public const string AirWeapon = "air.weapon";
    public const string BodyFall = "body.fall";
    public const string BreakBottle = "break.bottle";
    public const string BreakCrate = "break.crate";
    public const string CryBoss = "cry.boss";
    public const string CryBrute = "cry.brute";
    public const string CryEffort = "cry.effort";
    public const string CryHurt = "cry.hurt";
    public const string CrySlim = "cry.slim";
    public const string FarGull = "far.gull";
    public const string FarHammer = "far.hammer";
    public const string FarHorn = "far.horn";
    public const string FarShip = "far.ship";
    public const string FarSiren = "far.siren";
    public const string FarTrain = "far.train";
    public const string FireBurst = "fire.burst";
    public const string GrenadeExplosion = "grenade.explosion";
    public const string GunAim = "gun.aim";
    public const string GunBoom = "gun.boom";
    public const string GunReload = "gun.reload";
    public const string GunShot = "gun.shot";
    public const string HeroDefeat = "hero.defeat";
    public const string HitBat = "hit.bat";
    public const string HitBlock = "hit.block";
    public const string HitCritical = "hit.critical";
    public const string HitGround = "hit.ground";
    public const string HitHeavy = "hit.heavy";
    public const string HitKick = "hit.kick";
    public const string HitLight = "hit.light";
    public const string HitMetal = "hit.metal";
    public const string LevelWon = "level.won";
    public const string MissileLaunch = "missile.launch";
    public const string MoveJump = "move.jump";
    public const string MoveLanding = "move.landing";
    public const string PartyApplause = "party.applause";
    public const string PartyPop = "party.pop";
    public const string PlaceCity = "place.city";
    public const string PlaceHarbour = "place.harbour";
    public const string PlaceNight = "place.night";
    public const string PlaceSubway = "place.subway";
    public const string PoisonHiss = "poison.hiss";
    public const string PowerCoin = "power.coin";
    public const string PowerFull = "power.full";
    public const string PowerHealing = "power.healing";
    public const string PowerUltimate = "power.ultimate";
    public const string StepConcrete = "step.concrete";
    public const string StormStrike = "storm.strike";
    public const string UiBack = "ui.back";
    public const string UiClose = "ui.close";
    public const string UiError = "ui.error";
    public const string UiHover = "ui.hover";
    public const string UiOpen = "ui.open";
    public const string UiPress = "ui.press";
    public const string UiPurchase = "ui.purchase";
    public const string UiUnlock = "ui.unlock";
    public const string UiWheelStop = "ui.wheel.stop";
    public const string UiWheelTick = "ui.wheel.tick";
    public const string WeaponTake = "weapon.take";
    public const string WebImpact = "web.impact";
    public const string WebShot = "web.shot";
    public const string WebStretch = "web.stretch";

    private static readonly string[] Signals = ["ui.", "hero.", "level.", "power."];

    /// <summary>The notes of a climbing counter, from the lowest.</summary>
    public static IReadOnlyList<string> UiReward { get; } = [.. Enumerable.Range(1, 8).Select(step => $"ui.reward.{step}")];

    /// <summary>Whether it tells the player something, mostly by a tune or a chord, rather than coming from a thing in the world.</summary>
    public static bool IsSignal(string key) => Signals.Any(key.StartsWith);
}
