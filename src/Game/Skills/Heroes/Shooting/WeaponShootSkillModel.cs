namespace Arena.Game.Skills.Heroes.Shooting;

public sealed class WeaponShootSkillModel : ActiveSkillModel
{
    /// <summary>While aiming the gun leaves the hand's grip, so that it can point anywhere.</summary>
    public bool IkEnabled { get; set; } = true;

    public AnimatorTriggerInfo AimAnimation { get; set; } = AnimatorTriggerInfo.None;
    public SoundKey AimSound { get; set; }

    /// <summary>Seconds that a target has to get out of the way.</summary>
    public float AimDuration { get; set; }

    /// <summary>What a good shot is aimed at.</summary>
    public Bone AimBone { get; set; } = Bone.Chest;

    public int ShootPriority { get; set; } = 4;

    /// <summary>Seconds of doubt after a target has evaded.</summary>
    public float ShootDelay { get; set; } = 0.5f;

    public float SpreadRadius { get; set; }

    /// <summary>The bullets spread by that radius at this distance.</summary>
    public float SpreadDistance { get; set; }

    /// <summary>Key of the bullets' pool.</summary>
    public string ProjectileName { get; set; } = "";

    public float ProjectileSpeed { get; set; }
    public float ProjectileRotateSpeed { get; set; }

    /// <summary>How often the shooting animation is played after each aim.</summary>
    public int ShootLoops { get; set; } = 1;

    public float ShootLoopDelay { get; set; }

    /// <summary>Of one bullet. Its trigger is the shooting animation.</summary>
    public DamageObject BulletDamage { get; set; } = new();

    /// <summary>For targets that come too close. One is drawn for each aim.</summary>
    public List<DamageObject> CounterAttacks { get; set; } = [];

    /// <summary>Between the bodies.</summary>
    public float DistanceForCounterAttack { get; set; } = 1.3f;

    public float CounterAttackExitDelay { get; set; }
    public AnimatorTriggerInfo ReloadAnimation { get; set; } = AnimatorTriggerInfo.None;
    public float ReloadExitDelay { get; set; }

    /// <summary>After so many bullets the unit reloads. 0 never does.</summary>
    public int BulletsInClip { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WeaponShootSkill>(unit, this);
}
