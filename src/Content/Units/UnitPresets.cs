using Arena.Game.Foundation.Localization;
using Arena.Game.Skills.Usage;
using Arena.Game.Units.Stats;

namespace Arena.Content.Units;

/// <summary>The presets of all heroes and enemies, made from their definitions for one run of the game.</summary>
public sealed class UnitPresets
{
    private static readonly string[] SpecialIdles = [Move.LightSpecialIdle, Move.HeavySpecialIdle, Move.AcrobatSpecialIdle];

    private readonly UnitSkins _skins;
    private readonly LocalizedFrasesDatabase _phrases;

    public UnitPresets(UnitSkins skins, LocalizedFrasesDatabase phrases)
    {
        (_skins, _phrases) = (skins, phrases);
        Skills = new() { SkinDecoders = [.. HeroList.All.Select(Hero)] };
        Heroes = [.. Skills.SkinDecoders.Select(decoder => decoder.Preset!)];
        Enemies = [.. EnemyList.All.Select(Enemy)];
    }

    public IReadOnlyList<UnitPreset> Heroes { get; }

    /// <summary>The bosses come last.</summary>
    public IReadOnlyList<UnitPreset> Enemies { get; }

    public IEnumerable<UnitPreset> All => Heroes.Concat(Enemies);

    /// <summary>What each hero's buttons do.</summary>
    public UnitsSkillsDictionary Skills { get; }

    public UnitPreset Of(EnemyDefinition enemy) =>
        Enemies.FirstOrDefault(preset => preset.Id == enemy.Id)
        ?? throw new KeyNotFoundException($"The enemy '{enemy.Id}' is missing in {nameof(EnemyList)}.");

    private UnitSkillsDecoder Hero(HeroDefinition hero)
    {
        var moveset = new Moveset(hero);
        var preset = Unit(hero.Figure, hero.Physique, hero.Weapon, isHero: true);
        preset.LocalizedName = _phrases.GetFrase(PhraseList.NameOf(hero.Id));
        preset.StandConfig = new() { Idle = MoveTable.Find(hero.LobbyPose).Index, StandScale = new(hero.Figure.Proportions.Scale) };
        preset.Skills = moveset.BaseSkills;
        return moveset.DecoderFor(preset);
    }

    private UnitPreset Enemy(EnemyDefinition enemy)
    {
        var preset = Unit(enemy.Figure, enemy.Physique, enemy.Weapon, isHero: false);
        preset.Skin = _skins.Of(enemy.Figure);
        preset.LocalizedName = _phrases.GetFrase(PhraseList.NameOf(enemy.Id));
        preset.UnitType = enemy.Type;
        preset.Skills.ActiveSkills = [.. enemy.Skills().Select(model => new ActiveSkillContainer(model))];
        preset.Skills.PassiveSkills = [.. enemy.Passives()];
        preset.Stages = [.. enemy.Stages()];
        preset.Behaviour = enemy.AI.ToBehaviour();
        preset.Movement.RunByDefault = false;
        preset.Movement.RunByDefaultAtSkill = true;
        preset.Movement.WalkSpeed = enemy.AI.WalkSpeed;
        preset.Movement.RunSpeed = enemy.AI.RunSpeed;
        return preset;
    }

    private static UnitPreset Unit(FigureSpec figure, Physique physique, WeaponPreset? weapon, bool isHero)
    {
        var isHeavy = physique == Physique.Heavy;
        return new()
        {
            AssetName = figure.Name,
            Id = new(figure.Name),
            IdleStyle = (int)physique,
            IdleSpecial = MoveTable.Find(SpecialIdles[(int)physique]).Index,
            MoveStyle = (int)physique,
            SkinSize = new(figure.Proportions.Scale - 1),
            Movement = new()
            {
                // A heavy unit turns in a wider circle. Heroes do what the player wants at once.
                RotateAcceleration = (isHeavy ? 540 : 720) * (isHero ? 2 : 1),
                MovementSpeedAcceleration = isHeavy ? 32 : 40,
                MovementSpeedFading = (isHeavy ? 42 : 50) * (isHero ? 1.5f : 1),
            },
            Stats = StatsOf(isHeavy, isHero),
            Weapons = weapon is null ? [] : [weapon],
        };
    }

    /// <summary>A unit that is knocked down flies far rather than high and gets up soon, so that the player never waits long.</summary>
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
}
