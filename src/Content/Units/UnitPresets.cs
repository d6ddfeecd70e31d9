using Arena.Content.Cast.Heroes;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Stats;

namespace Arena.Content.Units;

/// <summary>
/// All kinds of units: how they look, stand and move. What they fight with and how they think is written elsewhere and added here.
/// </summary>
public sealed class UnitPresets
{
    /// <summary>In the order of the idles and of the walk styles.</summary>
    private enum Manner
    {
        Light,
        Heavy,
        Acrobat,
    }

    private static readonly string[] SpecialIdles = ["light special idle", "heavy special idle", "acrobat special idle"];
    private static readonly string[] HeavyOnes = ["Titan", "Brute", "Furnace"];
    private static readonly string[] Acrobats = ["Jester", "Acrobat"];
    private static readonly string[] Marksmen = ["Gunman", "Gunner", "Lobber"];

    private readonly UnitSkins _skins;
    private readonly LocalizedFrasesDatabase _phrases;

    public UnitPresets(UnitSkins skins, LocalizedFrasesDatabase phrases)
    {
        (_skins, _phrases) = (skins, phrases);
        Heroes =
        [
            Hero(Lynx.Figure, "lobby arms folded"),
            Hero(Jester.Figure, "lobby perch"),
            Hero(Vanguard.Figure, "lobby salute"),
            Hero(Titan.Figure, "lobby knuckles"),
            Hero(Comet.Figure, "lobby hands on hips"),
        ];
        Enemies = [.. Roster.Enemies.Concat(Roster.Bosses).Select(Enemy)];
    }

    public IReadOnlyList<UnitPreset> Heroes { get; }

    /// <summary>The boss comes last.</summary>
    public IReadOnlyList<UnitPreset> Enemies { get; }

    public IEnumerable<UnitPreset> All => Heroes.Concat(Enemies);

    private UnitPreset Hero(FigureSpec figure, string lobbyIdle)
    {
        var preset = Unit(figure, isHero: true);
        preset.LocalizedName = _phrases.GetFrase($"Hero.{figure}");
        preset.StandConfig = new() { Idle = MoveTable.Find(lobbyIdle).Index, StandScale = new(figure.Proportions.Scale) };
        return preset;
    }

    private UnitPreset Enemy(FigureSpec figure)
    {
        var preset = Unit(figure, isHero: false);
        preset.Skin = _skins.Of(figure);
        preset.LocalizedName = _phrases.GetFrase($"Unit.{figure}");
        preset.UnitType = Is(figure, Marksmen) ? EnemyType.Range : EnemyType.Melee;
        return preset;
    }

    private static UnitPreset Unit(FigureSpec figure, bool isHero)
    {
        var manner = Is(figure, HeavyOnes) ? Manner.Heavy : Is(figure, Acrobats) ? Manner.Acrobat : Manner.Light;
        return new()
        {
            AssetName = figure.Name,
            Id = new(figure.Name),
            IdleStyle = (int)manner,
            IdleSpecial = MoveTable.Find(SpecialIdles[(int)manner]).Index,
            MoveStyle = (int)manner,
            SkinSize = new(figure.Proportions.Scale - 1),
            Movement = new()
            {
                // Who weighs more turns in a wider circle.
                RotateAcceleration = manner == Manner.Heavy ? 540 : 720,
                MovementSpeedAcceleration = manner == Manner.Heavy ? 32 : 40,
                MovementSpeedFading = manner == Manner.Heavy ? 42 : 50,
            },
            Stats = StatsOf(manner == Manner.Heavy, isHero),
        };
    }

    /// <summary>
    /// Who is knocked down flies far rather than high and is soon up again: nobody likes to wait for him, least of all a player.
    /// </summary>
    private static UnitStats StatsOf(bool isHeavy, bool isHero) => new()
    {
        StaticStats =
        [
            new(StaticStatsUtility.HIT_Z_RANGE, 1.5f),
            new(StaticStatsUtility.ATTACK_Z_RANGE, 2),
            new(StaticStatsUtility.KNOCK_DOWN_UP_FORCE, isHero || isHeavy ? 2.6f : 3.2f),
            new(StaticStatsUtility.KNOCK_DOWN_FORWARD_FORCE, isHeavy ? 3 : 3.6f),
        ],
        DynamicStats = [new(StatsUtility.GROUND_HIT_DURATION, isHero ? 0 : 0.1f)],
    };

    /// <summary>Also true for their second palette.</summary>
    private static bool Is(FigureSpec figure, string[] kinds) => Array.Exists(kinds, figure.Name.StartsWith);
}
