namespace Arena.Game.Skills.Heroes.Throwables;

public sealed class ThrowPoisonSkillModel : AbstractThrowSkillModel
{
    /// <summary>The bone that holds the bottle.</summary>
    public Bone MeshSpawnBone { get; set; } = Bone.RightHand;

    /// <summary>When not empty, the path of that bone below the skin.</summary>
    public string MeshSpawnBonePath { get; set; } = "";

    public PoisonSettings PoisonSettings { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<ThrowPoisonSkill>(unit, this);
}

public sealed record PoisonSettings
{
    /// <summary>A unit that walks in is hit at once, not only by the next tick.</summary>
    public bool InstantAttackWhenEnter { get; init; }

    /// <summary>Seconds over which the ticks are spread.</summary>
    public float Duration { get; init; } = 2;

    public int AttacksCount { get; init; } = 4;

    /// <summary>Of one tick.</summary>
    public DamageObject Damage { get; init; } = new();
}
