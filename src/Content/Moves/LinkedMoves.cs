namespace Arena.Content.Moves;

/// <summary>
/// Blows as a hero strikes them in a combo or from a run: each reports its end soon after its hit, so that whatever comes next cuts its
/// recovery short.
/// </summary>
internal static class LinkedMoves
{
    /// <summary>
    /// A blow's duration is also the window for the next press, and whoever taps every 0.4 seconds must see the end of his combo.
    /// </summary>
    private const double Shortest = 0.42;

    /// <summary>A blow that lands later is struck faster than enemies strike it.</summary>
    private const double Soon = 0.22;

    public static IEnumerable<MoveFamily> Families =>
        [Link(LightMoves.Family), Link(HeavyMoves.Family), Link(AcrobatMoves.Family), Link(ClubMoves.Family), Link(SpecialMoves.Family)];

    public static string Of(string blow) => $"linked {blow}";

    private static MoveFamily Link(MoveFamily family)
    {
        var linked = new MoveFamily(Of(family.Name), family.Guard) { Face = family.Face };
        foreach (var blow in family.Moves) linked[Of(blow)] = clip => Write(clip, family[blow]);
        return linked;
    }

    /// <summary>The longer a blow takes to arrive, the longer it follows through. None takes so long that the press seems lost.</summary>
    private static void Write(ClipBuilder clip, Action<ClipBuilder> writeBlow)
    {
        var blow = new ClipBuilder("blow");
        writeBlow(blow);
        var first = blow.Build().Events.First(MoveSounds.IsBlow).Time;
        var last = clip.Replay(writeBlow, speed: first > Soon ? 1.25 : 1).Build().Events.Last(IsContact);
        clip.Lasts(Math.Max(Shortest, last.Argument is CHECK_FOR_HIT_END ? last.Time + 0.08 : last.Time * 1.3 + 0.06));
    }

    private static bool IsContact(ClipEvent called) => MoveSounds.IsBlow(called) || called.Argument is CHECK_FOR_HIT_END;
}
