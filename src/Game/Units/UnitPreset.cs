using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Storage;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Movement;

namespace Arena.Game.Units;

/// <summary>One kind of unit. A hero's id is also the id of its character.</summary>
public sealed class UnitPreset : DBObject
{
    public required UnitId Id { get; set; }
    public LocalizedFrase? LocalizedName { get; set; }

    /// <summary>For enemies: how they fight.</summary>
    public EnemyType UnitType { get; set; }

    public UnitStandAnimationConfig StandConfig { get; set; } = new();
    public int IdleStyle { get; set; }
    public int IdleSpecial { get; set; }
    public int MoveStyle { get; set; }

    /// <summary>Added to a size of (1, 1, 1).</summary>
    public Vector3 SkinSize { get; set; }

    public MovementStats Movement { get; set; } = new();
    public UnitStats Stats { get; set; } = new();

    /// <summary>For enemies: how they think.</summary>
    public EnemyBehaviourSettings? Behaviour { get; set; }

    /// <summary>A boss changes by these as its health falls.</summary>
    public List<UnitStage> Stages { get; set; } = [];

    public SkillsList Skills { get; set; } = new();
    public List<WeaponPreset> Weapons { get; set; } = [];

    /// <summary>For enemies; a hero wears what the player has chosen.</summary>
    public Skin? Skin { get; set; }

    /// <summary>In the player's language; the skin's name for a unit without a phrase.</summary>
    public string Name(LanguageController languages) => LocalizedName?.GetValue(languages) ?? Skin?.AssetName ?? "";

    /// <summary>A copy for an enemy who does nothing by himself. It shares everything else.</summary>
    public UnitPreset WithoutBehaviour()
    {
        var copy = (UnitPreset)MemberwiseClone();
        copy.Behaviour = null;
        return copy;
    }

    protected override string StableName => Id.ToString() ?? "";
}
