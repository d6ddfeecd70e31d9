using Arena.Game.Combat.CounterReactions;
using Arena.Game.Skills.Passive;

namespace Arena.Game.Combat.Weapons;

/// <summary>How a weapon is held.</summary>
[Flags]
public enum WeaponEquipType
{
    Left = 1,
    Right = 2,
    TwoHanded = 4,

    /// <summary>No weapon.</summary>
    Hands = 8,
}

public enum WeaponType
{
    Melee = 1,
    Range = 2,
}

public sealed class WeaponPreset : AuthoredAsset
{
    public WeaponEquipType EquipType { get; set; }

    /// <summary>Name of a bone of the skin's own; empty for the hand.</summary>
    public string LeftHandBone { get; set; } = "";

    public string RightHandBone { get; set; } = "";
    public WeaponType WeaponType { get; set; }

    // One for each way to hold it. Each carries a weapon controller on its root.
    public Template? WeaponLeftHand { get; set; }
    public Template? WeaponRightHand { get; set; }
    public Template? WeaponTwoHanded { get; set; }

    public float LaserMaxDistance { get; set; } = 10;

    /// <summary>Key of its pool.</summary>
    public string MuzzleFlashName { get; set; } = "";

    public SoundKey ShootSound { get; set; }

    /// <summary>Whether <see cref="SettingsForUnit"/> applies. Otherwise the holder keeps its skills and styles.</summary>
    public bool UseWeaponSettings { get; set; }

    public WeaponUnitSettings SettingsForUnit { get; set; } = new();
}

/// <summary>What a weapon gives to its holder, as long as he holds it.</summary>
public sealed class WeaponUnitSettings
{
    public int IdleSpecial { get; set; }
    public int IdleDefault { get; set; }
    public int MoveStyle { get; set; }
    public List<ActiveSkillContainer> ActiveSkillContainers { get; set; } = [];
    public List<PassiveSkillModel> PassiveSkills { get; set; } = [];
    public UnitCounterReactionsConfig? CounterReactions { get; set; }
}
