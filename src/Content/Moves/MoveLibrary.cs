using System.Diagnostics.CodeAnalysis;

namespace Arena.Content.Moves;

/// <summary>All clips by name. Each is written when somebody first asks for it.</summary>
public sealed class MoveLibrary
{
    private readonly Dictionary<string, MoveFamily> _families = [];
    private readonly Dictionary<string, Clip> _clips = [];

    public MoveLibrary()
    {
        Add(Idles.Light);
        Add(Idles.Heavy);
        Add(Idles.Acrobat);
        Add(LightMoves.Family);
        Add(HeavyMoves.Family);
        Add(AcrobatMoves.Family);
        foreach (var family in AnnouncedMoves.Families) Add(family);
        Add(SpecialMoves.Family);
        Add(AirMoves.Family);
        Add(EvadeMoves.Family);
        Add(BlockMoves.Family);
        Add(HitMoves.Family);
        Add(FallMoves.Family);
        Add(DeathMoves.Family);
        Add(WebMoves.Family);
        Add(WebThrowMoves.Family);
        Add(VictimMoves.Family);
        Add(WeaponMoves.Family);
        Add(ShowpieceMoves.Family);
        Add(LobbyMoves.Family);
    }

    public IEnumerable<string> Names => _families.Keys;

    public string FamilyOf(string name) => Find(name).Name;

    /// <summary>The way of standing from which a move leaves.</summary>
    public Pose GuardOf(string name) => Find(name).Guard;

    public Clip Get(string name)
    {
        if (_clips.TryGetValue(name, out var clip)) return clip;
        var builder = new ClipBuilder(name);
        var family = Find(name);
        family[name](builder);
        return _clips[name] = builder.Build() with { Face = family.Face };
    }

    public bool Has([NotNullWhen(true)] string? name) => name is not null && _families.ContainsKey(name);

    private MoveFamily Find(string name) => _families.GetValueOrDefault(name)
        ?? throw new KeyNotFoundException($"There is no move '{name}'. Write it in one of the files in Content/Moves.");

    private void Add(MoveFamily family)
    {
        foreach (var move in family.Moves) _families.Add(move, family);
    }
}
