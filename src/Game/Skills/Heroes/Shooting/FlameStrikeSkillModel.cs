using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Heroes.Shooting;

public sealed class FlameStrikeSkillModel : ActiveSkillModel
{
    /// <summary>Each of its shots launches one missile.</summary>
    public AnimatorTriggerInfo ShootAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Key of the missiles' pool.</summary>
    public string ProjectileName { get; set; } = "";

    /// <summary>Seconds for which a missile flies straight before it turns to its landing point.</summary>
    public float MoveToTargetDelay { get; set; }

    public DamageObject MissleDamage { get; set; } = new();

    /// <summary>Least and greatest radius of the circle round the target in which a missile lands.</summary>
    public Vector2 AttackRadius { get; set; }

    public ProjectileMovementConfig ProjectileMovementConfig { get; set; }

    public float SpreadRadius { get; set; }

    /// <summary>The launches spread by that radius at this distance.</summary>
    public float SpreadDistance { get; set; }

    public float DistanceToExplode { get; set; } = 0.25f;

    /// <summary>Seconds before which a missile can't explode.</summary>
    public float ProjectiveActivateDelay { get; set; } = 0.5f;

    public float SplashRadius { get; set; } = 1.2f;

    public SoundKey ExplodeSound { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<FlameStrikeSkill>(unit, this);
}
