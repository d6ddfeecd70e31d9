namespace Arena.Game.Skills.Heroes.Webs;

public sealed class WebShootSkillModel : WebSkillModel
{
    /// <summary>Share of the animation after which the skill is over.</summary>
    public float SkillDurationScale { get; set; } = 0.8f;

    public AnimatorTriggerInfo ShootAnimation { get; set; } = AnimatorTriggerInfo.None;
    public List<SingleWebShootData> Shoots { get; set; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebShootSkill>(unit, this);
}

public sealed record SingleWebShootData
{
    /// <summary>The event of the clip that fires it. Several shots may share one.</summary>
    public required string EventName { get; init; }

    public UnitEffectSpawnAnchor SpawnAnchor { get; init; }
    public SoundKey SpawnSound { get; init; }
    public required string ProjectileKey { get; init; }
    public float ProjectileSpeed { get; init; }
    public float ProjectileRotationSpeed { get; init; }
    public DamageObject Damage { get; init; } = new();
}

/// <param name="Bone">Where a shot starts without a weapon.</param>
/// <param name="UseWeapon">The unit's weapon fires it, if it holds one.</param>
public readonly record struct UnitEffectSpawnAnchor(Bone Bone, bool UseWeapon = false);
