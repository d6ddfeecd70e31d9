/*
 * Ties each sound key to the recipe that makes it, the number of variants and the loudness it is
 * mastered to. Building the table renders nothing: it stores recipes as delegates, and
 * Effect.Clips wraps them once more, so a recipe runs only when a clip's own delegate is called.
 * Each variant gets a SeededRandom made from the key and its index, which is why one recipe can
 * serve many variants. The place loops are also marked as loops, which reaches the mastering and
 * switches pitch variation off for them.
 */
namespace Arena.Content.Sounds;

/// <summary>
/// Every effect of the game. Loudness is part of the design: what the player must not miss is loud,
/// what repeats ten times a second is soft. Played at volume 1, all of them fit each other and the music.
/// They are made in this order, so what is heard first stands first.
/// </summary>
public static class Catalogue
{
    /// <summary>
    /// The two numbers are the variant count and the loudness in LUFS, so closer to zero is louder:
    /// the grenade at -13 is the loudest, the night and the siren at -41 the softest. StepConcrete
    /// with 12 variants gives clips numbered 1 to 12, seeded with 0 to 11; raising a count
    /// therefore leaves the earlier seeds as they are, while renaming a key changes them all. The
    /// reward line makes one effect per key, and Paper.Reward is called at once with the key's
    /// position, from 0, to return the recipe.
    /// </summary>
    public static readonly Effect[] All =
    [
        new(Sfx.UiPress, 3, -28, Paper.Press),
        new(Sfx.UiHover, 3, -38, Paper.Hover),
        new(Sfx.UiOpen, 3, -27, Paper.Open),
        new(Sfx.UiClose, 3, -28, Paper.Close),
        new(Sfx.UiBack, 3, -28, Paper.Back),
        new(Sfx.UiError, 3, -26, Paper.Error),
        new(Sfx.UiPurchase, 3, -21, Paper.Purchase),
        new(Sfx.UiWheelTick, 5, -30, Paper.WheelTick),
        new(Sfx.UiWheelStop, 3, -22, Paper.WheelStop),
        .. Sfx.UiReward.Select((key, step) => new Effect(key, 1, -27, Paper.Reward(step))),

        new(Sfx.StepConcrete, 12, -33, Footsteps.Concrete),
        new(Sfx.MoveJump, 4, -27, Air.Jump),
        new(Sfx.MoveLanding, 4, -24, Air.Landing),

        new(Sfx.AirFist, 6, -28, Air.Fist),
        new(Sfx.AirLeg, 5, -26, Air.Leg),
        new(Sfx.AirWeapon, 4, -26, Air.Weapon),
        new(Sfx.AirDash, 3, -23, Air.Dash),

        new(Sfx.HitLight, 9, -21, HitSounds.Light),
        new(Sfx.HitHeavy, 6, -18, HitSounds.Heavy),
        new(Sfx.HitCritical, 4, -15, HitSounds.Critical),
        new(Sfx.HitKick, 7, -19, HitSounds.Kick),
        new(Sfx.HitBat, 4, -19, HitSounds.Bat),
        new(Sfx.HitMetal, 4, -18, HitSounds.Metal),
        new(Sfx.HitGround, 3, -15, HitSounds.Slam),
        new(Sfx.HitBlock, 4, -22, HitSounds.Block),
        new(Sfx.BodyFall, 4, -21, HitSounds.Fall),

        new(Sfx.CryEffort, 5, -25, Cries.Effort),
        new(Sfx.CrySlim, 5, -25, Cries.Slim),
        new(Sfx.CryBrute, 5, -23, Cries.Brute),
        new(Sfx.CryBoss, 3, -18, Cries.Boss),
        new(Sfx.CryHurt, 5, -23, Cries.Hurt),

        new(Sfx.WebShot, 4, -22, Webs.Shot),
        new(Sfx.WebImpact, 4, -22, Webs.Impact),
        new(Sfx.WebStretch, 3, -26, Webs.Stretch),

        new(Sfx.GunAim, 3, -27, Guns.Aim),
        new(Sfx.GunShot, 4, -17, Guns.Shot),
        new(Sfx.GunBoom, 4, -15, Guns.Boom),
        new(Sfx.GunReload, 3, -26, Guns.Reload),
        new(Sfx.WeaponTake, 4, -25, Guns.Take),
        new(Sfx.GrenadeExplosion, 3, -13, Blasts.Explosion),
        new(Sfx.MissileLaunch, 3, -18, Blasts.Missile),
        new(Sfx.FireBurst, 3, -19, Blasts.Flame),
        new(Sfx.StormStrike, 3, -16, Blasts.Lightning),
        new(Sfx.PoisonHiss, 3, -25, Blasts.Poison),
        new(Sfx.PartyPop, 3, -16, Party.Pop),
        new(Sfx.PartyApplause, 2, -22, Party.Applause),
        new(Sfx.BreakBottle, 4, -20, Breakage.Bottle),
        new(Sfx.BreakCrate, 4, -19, Breakage.Crate),

        new(Sfx.PowerCoin, 4, -26, Powers.Coin),
        new(Sfx.PowerFull, 3, -21, Powers.Full),
        new(Sfx.PowerHealing, 3, -23, Powers.Healing),
        new(Sfx.PowerUltimate, 3, -14, Powers.Ultimate),

        new(Sfx.PlaceCity, 1, -39, Ambiences.City, IsLoop: true, IsWide: true),
        new(Sfx.PlaceNight, 1, -41, Ambiences.Night, IsLoop: true, IsWide: true),
        new(Sfx.PlaceHarbour, 1, -38, Ambiences.Harbour, IsLoop: true, IsWide: true),
        new(Sfx.PlaceSubway, 1, -38, Ambiences.Subway, IsLoop: true, IsWide: true),
        new(Sfx.FarHorn, 3, -40, DistantSounds.Horn),
        new(Sfx.FarSiren, 2, -41, DistantSounds.Siren),
        new(Sfx.FarShip, 2, -37, DistantSounds.Ship),
        new(Sfx.FarGull, 3, -39, DistantSounds.Gull),
        new(Sfx.FarTrain, 2, -37, DistantSounds.Train),
        new(Sfx.FarHammer, 2, -40, DistantSounds.Hammer),

        new(Sfx.HeroDefeat, 3, -18, Fanfares.Defeat),
        new(Sfx.LevelWon, 3, -17, Fanfares.Won),
        new(Sfx.UiUnlock, 3, -17, Fanfares.Unlock),
    ];
}
