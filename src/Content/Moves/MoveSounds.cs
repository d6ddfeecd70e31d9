/*
 * Adds sound events to a clip, so that a figure's moves are heard as well as seen. AddTo gathers
 * two kinds: those SoundOf derives from events the clip already has, and fixed ones from Whole,
 * matched by the clip's name. Both are made by Call and merged with the clip's own events in order
 * of time. IsBlow and IsKick also serve MoveStreaks, so a change to either alters which blows are
 * drawn and behind which limbs.
 */
namespace Arena.Content.Moves;

/// <summary>What is heard of the moves themselves. Blows that land have sounds of their own.</summary>
internal static class MoveSounds
{
    public const string Step = Sfx.StepConcrete;

    /// <summary>An arm, a leg or a weapon is heard before it arrives.</summary>
    private const float FistAhead = 0.09f, LegAhead = 0.15f, WeaponAhead = 0.13f;

    /// <summary>
    /// Matched as case-sensitive parts of the clip's name: a new move whose name happens to contain
    /// one of these counts as a kick, here and in MoveStreaks.
    /// </summary>
    private static readonly string[] Legs = ["kick", "knee", "boot", "sweep", "leap", "wheel", "shove", "web swing"];

    private static readonly (string Move, float Time, string Sound)[] Whole =
    [
        (Move.AirJump, 0, Sfx.MoveJump),
        (Move.Land, 0, Sfx.MoveLanding),
        (Move.SwingLand, 0, Sfx.MoveLanding),
        (Move.EvadeForward, 0.05f, Sfx.AirDash),
        (Move.EvadeBack, 0.05f, Sfx.AirDash),
        (Move.EvadeLeft, 0.05f, Sfx.AirDash),
        (Move.EvadeRight, 0.05f, Sfx.AirDash),
        (Move.EvadeAir, 0.05f, Sfx.AirDash),
        (Move.KnockdownEnd, 0, Sfx.BodyFall),
        (Move.BlockHit, 0, Sfx.HitBlock),
        (Move.HugeHammer, 0.1f, Sfx.CryBrute),
        (Move.DeathForward, 0.06f, Sfx.CryHurt),
        (Move.DeathForward, 1.02f, Sfx.BodyFall),
        (Move.DeathBack, 0.06f, Sfx.CryHurt),
        (Move.DeathBack, 0.7f, Sfx.BodyFall),
        (Move.KeelOver, 0.54f, Sfx.BodyFall),
    ];

    public static ClipEvent Call(float time, string sound) => new(MathF.Max(0, time), "PlaySFX", sound);

    /// <param name="isArmed">The figure has a weapon in its hand.</param>
    public static Clip AddTo(Clip clip, bool isArmed)
    {
        List<ClipEvent> sounds =
        [
            .. clip.Events.Select(called => SoundOf(called, clip, isArmed)).OfType<ClipEvent>(),
            .. Whole.Where(row => row.Move == clip.Name).Select(row => Call(row.Time, row.Sound)),
        ];
        // A swing is heard before the blow it comes from, so the appended sounds must be sorted
        // in. OrderBy is stable: at equal times the clip's own events stay first.
        return sounds.Count == 0 ? clip : clip with { Events = [.. clip.Events.Concat(sounds).OrderBy(called => called.Time)] };
    }

    public static bool IsBlow(ClipEvent called) => called.Argument is CHECK_FOR_HIT or CHECK_FOR_SPECIAL_HIT or CHECK_FOR_HIT_START;

    public static bool IsKick(Clip clip) => Array.Exists(Legs, clip.Name.Contains);

    /// <summary>
    /// The order of the cases decides: a kick sounds like a leg even when the figure is armed. A
    /// blow at 0.28 is heard at 0.13 from a leg, at 0.15 from a weapon and at 0.19 from a fist. A
    /// fist landing at 0.05 would be heard at -0.04, which Call raises to 0.
    /// </summary>
    private static ClipEvent? SoundOf(ClipEvent called, Clip clip, bool isArmed) => called.Argument switch
    {
        WEB_SPAWN => Call(called.Time, Sfx.WebShot),
        PICKUP => Call(called.Time, Sfx.WeaponTake),
        THROW => Call(called.Time - FistAhead, Sfx.AirWeapon),
        _ when !IsBlow(called) => null,
        _ when IsKick(clip) => Call(called.Time - LegAhead, Sfx.AirLeg),
        _ when isArmed || clip.Name.StartsWith("club") => Call(called.Time - WeaponAhead, Sfx.AirWeapon),
        _ => Call(called.Time - FistAhead, Sfx.AirFist),
    };
}
