using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Arena.Content.Moves;

/// <summary>All clips by name. Each is written when somebody first asks for it, and played by all.</summary>
public static class MoveLibrary
{
    // In alphabetical order.
    internal static readonly IReadOnlyList<MoveFamily> Families =
    [
        AcrobatMoves.Family,
        AirMoves.Family,
        .. AnnouncedMoves.Families,
        BlockMoves.Family,
        ChargeMoves.Family,
        BossMoves.Family,
        ClubMoves.Family,
        ConductorMoves.Family,
        DeathMoves.Family,
        EvadeMoves.Family,
        FallMoves.Family,
        FinisherMoves.Acrobat,
        FinisherMoves.Heavy,
        FinisherMoves.Light,
        GunplayMoves.Family,
        HeavyMoves.Family,
        HelplessMoves.Family,
        HeroLeapMoves.Family,
        HitMoves.Family,
        Idles.Acrobat,
        Idles.Heavy,
        Idles.Light,
        JuggleMoves.Family,
        JuggleMoves.Victims,
        LeapMoves.Family,
        LightMoves.Family,
        .. LinkedMoves.Families,
        LineMoves.Family,
        LobbyMoves.Family,
        ShowpieceMoves.Family,
        SkyJumpMoves.Family,
        SlamMoves.Family,
        SlamMoves.Victims,
        SparkMoves.Family,
        SpecialMoves.Family,
        .. UltimateMoves.Families,
        VictimMoves.Family,
        WeaponMoves.Family,
        WebFinisherMoves.Family,
        WebMoves.Family,
        WebThrowMoves.Family,
    ];

    private static readonly Dictionary<string, MoveFamily> FamilyByMove =
        Families.SelectMany(family => family.Moves.Select(move => (move, family))).ToDictionary();

    private static readonly ConcurrentDictionary<string, Clip> Clips = [];

    public static IEnumerable<string> Names => FamilyByMove.Keys;

    public static string FamilyOf(string name) => Find(name).Name;

    /// <summary>The way of standing from which a move leaves.</summary>
    public static Pose GuardOf(string name) => Find(name).Guard;

    public static Clip Get(string name)
    {
        if (Clips.TryGetValue(name, out var clip)) return clip;
        var builder = new ClipBuilder(name);
        var family = Find(name);
        family[name](builder);
        return Clips[name] = builder.Build() with { Face = family.Face };
    }

    public static bool Has([NotNullWhen(true)] string? name) => name is not null && FamilyByMove.ContainsKey(name);

    private static MoveFamily Find(string name) => FamilyByMove.GetValueOrDefault(name)
        ?? throw new KeyNotFoundException($"There is no move '{name}'. Write it in one of the files in Content/Moves.");
}
