namespace Arena.Game.Skills.Heroes.Combo;

/// <summary>Blows that follow each other. Several skills use them, each in its way.</summary>
public sealed class ComboModel : AuthoredAsset
{
    /// <summary>From how near to how far it is begun.</summary>
    public Vector2 OptimalUsageDistance { get; set; }

    /// <summary>Skills that can do so play <see cref="SingleAnimation"/> in place of each attack's own.</summary>
    public bool UseSingleAnimation { get; set; }

    /// <summary>One animation for all blows, for skills that play them as one.</summary>
    public AnimatorTriggerInfo? SingleAnimation { get; set; }

    /// <summary>Each is played by its own trigger and lands with the hit of its clip.</summary>
    public List<DamageObject> Attacks { get; set; } = [];

    /// <summary>Makes a skill the attack that plays this combo.</summary>
    public AttackSkillModel InitModel(AttackSkillModel skill)
    {
        skill.SkillFamily = SkillFamilies.Attack;
        skill.UsageRange = OptimalUsageDistance;
        skill.Combo = this;
        return skill;
    }
}
