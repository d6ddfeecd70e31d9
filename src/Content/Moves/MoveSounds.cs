namespace Arena.Content.Moves;

/// <summary>What is heard of the moves themselves. Blows that land have sounds of their own.</summary>
internal static class MoveSounds
{
    public const string Step = Sfx.StepConcrete;

    /// <summary>An arm or a leg is heard before it arrives.</summary>
    private const float FistAhead = 0.09f, LegAhead = 0.15f;

    private static readonly string[] Legs = ["kick", "knee", "boot", "sweep", "leap"];

    private static readonly Dictionary<string, (float Time, string Sound)> Whole = new()
    {
        [Move.AirJump] = (0, Sfx.MoveJump),
        [Move.Land] = (0, Sfx.MoveLanding),
        [Move.SwingLand] = (0, Sfx.MoveLanding),
        [Move.EvadeForward] = (0.05f, Sfx.AirDash),
        [Move.EvadeBack] = (0.05f, Sfx.AirDash),
        [Move.EvadeLeft] = (0.05f, Sfx.AirDash),
        [Move.EvadeRight] = (0.05f, Sfx.AirDash),
        [Move.EvadeAir] = (0.05f, Sfx.AirDash),
        [Move.KnockdownEnd] = (0, Sfx.BodyFall),
        [Move.BlockHit] = (0, Sfx.HitBlock),
    };

    public static ClipEvent Call(float time, string sound) => new(time, "PlaySFX", sound);

    public static Clip AddTo(Clip clip)
    {
        var sounds = clip.Events.Where(IsBlow).Select(blow => Swing(clip, blow.Time)).ToList();
        sounds.AddRange(clip.Events.Where(called => called.Argument is WEB_SPAWN).Select(shot => Call(shot.Time, Sfx.WebShot)));
        if (Whole.TryGetValue(clip.Name, out var whole)) sounds.Add(Call(whole.Time, whole.Sound));
        return sounds.Count == 0 ? clip : clip with { Events = [.. clip.Events.Concat(sounds).OrderBy(called => called.Time)] };
    }

    public static bool IsBlow(ClipEvent called) => called.Argument is CHECK_FOR_HIT or CHECK_FOR_SPECIAL_HIT or CHECK_FOR_HIT_START;

    public static bool IsKick(Clip clip) => Array.Exists(Legs, clip.Name.Contains);

    private static ClipEvent Swing(Clip clip, float contact) => IsKick(clip)
        ? Call(MathF.Max(0, contact - LegAhead), Sfx.AirLeg)
        : Call(MathF.Max(0, contact - FistAhead), Sfx.AirFist);
}
