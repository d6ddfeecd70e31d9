namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>Angles are in degrees, times in seconds.</summary>
public sealed class WebThrowSkillModel : WebSkillModel
{
    public enum ThrowTarget
    {
        Enemy,
        Weapon,

        /// <summary>Throws the enemy too.</summary>
        EnvironmentItem,
    }

    public ThrowTarget ThrowTargetType { get; set; }

    /// <summary>The throw is aimed at the nearest other enemy whose body is so far from the hero's.</summary>
    public Vector2 ValidTargetDistance { get; set; }

    /// <summary>The whole turn, at least.</summary>
    public float MinRotation { get; set; } = 540;

    /// <summary>The part of it that is made during wind-up and release.</summary>
    public float PullAngle { get; set; } = 120;

    public AnimatorTriggerInfo PullTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>A loop that lasts for one turn.</summary>
    public AnimatorTriggerInfo RotateTrigger { get; set; } = AnimatorTriggerInfo.None;

    public AnimatorTriggerInfo RotateToThrowTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Share of the flight during which the last turn goes on.</summary>
    public float ExtraRotationDuration { get; set; } = 0.3f;

    /// <summary>Radius of the orbit.</summary>
    public float RotateDistance { get; set; }

    /// <summary>Straight ahead, when there is nobody to aim at.</summary>
    public float ThrowDistance { get; set; }

    public float MinimalThrowDistance { get; set; }

    /// <summary>Until the object is on its orbit.</summary>
    public float CorrectDistanceDuration { get; set; }

    /// <summary>The same as <see cref="PullAngle"/> keeps the speed of the spin even.</summary>
    public float RotateToThrowAngle { get; set; }

    /// <summary>The flight takes as long as this animation.</summary>
    public AnimatorTriggerInfo ThrowTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>To a thrown enemy when he lands.</summary>
    public DamageObject FallDamage { get; set; } = new();

    /// <summary>Around the landing point, and to whomever a thrown weapon touches.</summary>
    public DamageObject FallSplashDamage { get; set; } = new();

    public LayerMask KnockOffLayerMask { get; set; }

    /// <summary>To whoever is between hero and object, in every frame, if the hero has the stat for it.</summary>
    public DamageObject KnockOffDamage { get; set; } = new();

    // The object is lifted by this twice: during the spin, and again during wind-up and flight.
    public float RotateHeight { get; set; } = 0.7f;
    public float RotateWeaponHeight { get; set; } = 0.1f;

    public Curve RotateHeightCurve { get; set; } = Curve.OutQuad;

    /// <summary>A curve that ends at -1 brings the object back down.</summary>
    public Curve ThrowHeightCurve { get; set; } = Curve.OutQuad;

    public AnimatorTriggerInfo EnemyStunnTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>When his weapon is pulled away.</summary>
    public AnimatorTriggerInfo EnemyPullTrigger { get; set; } = AnimatorTriggerInfo.None;

    public AnimatorTriggerInfo EnemyRotateLoopTrigger { get; set; } = AnimatorTriggerInfo.None;
    public AnimatorTriggerInfo EnemyRotateToThrowTrigger { get; set; } = AnimatorTriggerInfo.None;
    public AnimatorTriggerInfo EnemyFallTrigger { get; set; } = AnimatorTriggerInfo.None;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebThrowSkill>(unit, this);
}
