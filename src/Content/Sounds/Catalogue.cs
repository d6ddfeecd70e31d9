namespace Arena.Content.Sounds;

/// <summary>
/// Every effect of the game. Loudness is part of the design: what the player must not miss is loud,
/// what repeats ten times a second is soft. Played at volume 1, all of them fit each other and the music.
/// They are made in this order, so what is heard first stands first.
/// </summary>
public static class Catalogue
{
    public static readonly Effect[] All =
    [
        new("ui.press", 3, -28, Paper.Press),
        new("ui.hover", 3, -38, Paper.Hover),
        new("ui.open", 3, -27, Paper.Open),
        new("ui.close", 3, -28, Paper.Close),
        new("ui.back", 3, -28, Paper.Back),
        new("ui.error", 3, -26, Paper.Error),
        new("ui.purchase", 3, -21, Paper.Purchase),
        new("ui.wheel.tick", 5, -30, Paper.WheelTick),
        new("ui.wheel.stop", 3, -22, Paper.WheelStop),
        .. Enumerable.Range(0, 8).Select(step => new Effect($"ui.reward.{step + 1}", 1, -27, Paper.Reward(step))),

        new("step.concrete", 5, -33, Footsteps.Concrete),
        new("step.metal", 5, -32, Footsteps.Metal),
        new("move.jump", 4, -27, Air.Jump),
        new("move.landing", 4, -24, Air.Landing),

        new("air.fist", 5, -28, Air.Fist),
        new("air.leg", 5, -26, Air.Leg),
        new("air.weapon", 4, -26, Air.Weapon),
        new("air.dash", 3, -23, Air.Dash),

        new("hit.light", 5, -21, HitSounds.Light),
        new("hit.heavy", 5, -18, HitSounds.Heavy),
        new("hit.critical", 4, -15, HitSounds.Critical),
        new("hit.kick", 5, -19, HitSounds.Kick),
        new("hit.bat", 4, -19, HitSounds.Bat),
        new("hit.metal", 4, -18, HitSounds.Metal),
        new("hit.ground", 3, -15, HitSounds.Slam),
        new("hit.block", 4, -22, HitSounds.Block),
        new("body.fall", 4, -21, HitSounds.Fall),

        new("cry.effort", 5, -25, Cries.Effort),
        new("cry.slim", 5, -25, Cries.Slim),
        new("cry.brute", 5, -23, Cries.Brute),
        new("cry.boss", 3, -18, Cries.Boss),
        new("cry.hurt", 5, -23, Cries.Hurt),

        new("web.shot", 4, -22, Webs.Shot),
        new("web.impact", 4, -22, Webs.Impact),
        new("web.stretch", 3, -26, Webs.Stretch),

        new("gun.aim", 3, -27, Guns.Aim),
        new("gun.shot", 4, -17, Guns.Shot),
        new("gun.ricochet", 5, -25, Guns.Ricochet),
        new("gun.reload", 3, -26, Guns.Reload),
        new("grenade.bounce", 4, -25, Blasts.Bounce),
        new("grenade.explosion", 3, -13, Blasts.Explosion),
        new("missile.launch", 3, -18, Blasts.Missile),
        new("fire.burst", 3, -19, Blasts.Flame),
        new("poison.hiss", 3, -25, Blasts.Poison),
        new("break.bottle", 4, -20, Breakage.Bottle),
        new("break.crate", 4, -19, Breakage.Crate),
        new("barrier.hum", 3, -30, Blasts.Barrier, IsLoop: true),

        new("power.coin", 4, -26, Powers.Coin),
        new("power.full", 3, -21, Powers.Full),
        new("power.healing", 3, -23, Powers.Healing),
        new("power.ultimate", 3, -14, Powers.Ultimate),

        new("place.city", 1, -39, Ambiences.City, IsLoop: true, IsWide: true),
        new("place.night", 1, -41, Ambiences.Night, IsLoop: true, IsWide: true),
        new("place.harbour", 1, -38, Ambiences.Harbour, IsLoop: true, IsWide: true),
        new("place.subway", 1, -38, Ambiences.Subway, IsLoop: true, IsWide: true),
        new("far.horn", 4, -40, DistantSounds.Horn),
        new("far.siren", 2, -41, DistantSounds.Siren),
        new("far.ship", 2, -37, DistantSounds.Ship),
        new("far.gull", 4, -39, DistantSounds.Gull),
        new("far.train", 2, -37, DistantSounds.Train),
        new("far.hammer", 3, -40, DistantSounds.Hammer),

        new("hero.defeat", 3, -18, Fanfares.Defeat),
        new("level.won", 3, -17, Fanfares.Won),
        new("ui.unlock", 3, -17, Fanfares.Unlock),
    ];
}
