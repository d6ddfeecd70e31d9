namespace Arena.Content.Moves;

/// <summary>
/// Blows as a hero's combos and attacks from a run play them: each reports its end soon after its hit, so that the next one cuts its recovery short.
/// </summary>
internal static class LinkedMoves
{
    /// <summary>A blow's duration is also the window for the next press, and three presses a second must be enough.</summary>
    private const double Shortest = 0.35;

    public static IEnumerable<MoveFamily> Families =>
        [Link(LightMoves.Family), Link(HeavyMoves.Family), Link(AcrobatMoves.Family), Link(ClubMoves.Family), Link(SpecialMoves.Family)];

    public static string Of(string blow) => $"linked {blow}";

    private static MoveFamily Link(MoveFamily family)
    {
        var linked = new MoveFamily(Of(family.Name), family.Guard) { Face = family.Face };
        foreach (var blow in family.Moves) linked[Of(blow)] = clip => Write(clip, family[blow]);
        return linked;
    }

    /// <summary>The longer a blow takes to arrive, the longer it follows through.</summary>
    private static void Write(ClipBuilder clip, Action<ClipBuilder> writeBlow)
    {
        writeBlow(clip);
        var contact = clip.Build().Events.Last(called => MoveSounds.IsBlow(called) || called.Argument is CHECK_FOR_HIT_END).Time;
        clip.Lasts(Math.Max(Shortest, contact * 1.3 + 0.06));
    }
}
