namespace Arena.Content.Moves;

/// <summary>What is heard of the moves themselves. Blows that land have sounds of their own.</summary>
internal static class MoveSounds
{
    public const string Step = "step.concrete";

    /// <summary>An arm or a leg is heard before it arrives.</summary>
    private const float FistAhead = 0.09f, LegAhead = 0.15f;

    private static readonly string[] Legs = ["kick", "knee", "boot", "sweep", "leap"];

    private static readonly Dictionary<string, (float Time, string Sound)> Whole = new()
    {
        ["air jump"] = (0, "move.jump"),
        ["land"] = (0, "move.landing"),
        ["swing land"] = (0, "move.landing"),
        ["evade forward"] = (0.05f, "air.dash"),
        ["evade back"] = (0.05f, "air.dash"),
        ["evade left"] = (0.05f, "air.dash"),
        ["evade right"] = (0.05f, "air.dash"),
        ["evade air"] = (0.05f, "air.dash"),
        ["knockdown end"] = (0, "body.fall"),
        ["block hit"] = (0, "hit.block"),
    };

    public static ClipEvent Call(float time, string sound) => new(time, "PlaySFX", sound);

    public static Clip AddTo(Clip clip)
    {
        var sounds = clip.Events.Where(IsBlow).Select(blow => Swing(clip, blow.Time)).ToList();
        if (Whole.TryGetValue(clip.Name, out var whole)) sounds.Add(Call(whole.Time, whole.Sound));
        return sounds.Count == 0 ? clip : clip with { Events = [.. clip.Events.Concat(sounds).OrderBy(called => called.Time)] };
    }

    public static bool IsBlow(ClipEvent called) => called.Argument is "check4Hit" or "check4Special" or "check4HitStart";

    public static bool IsKick(Clip clip) => Array.Exists(Legs, clip.Name.Contains);

    private static ClipEvent Swing(Clip clip, float contact) => IsKick(clip)
        ? Call(MathF.Max(0, contact - LegAhead), "air.leg")
        : Call(MathF.Max(0, contact - FistAhead), "air.fist");
}
