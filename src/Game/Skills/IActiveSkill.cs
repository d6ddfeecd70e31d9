using Arena.Game.Foundation.Input;

namespace Arena.Game.Skills;

/// <summary>Something that a unit does on request.</summary>
public interface IActiveSkill
{
    /// <summary>Raised with every assignment of the status, also of the same one, inside the change.</summary>
    event Action<SkillStatus>? OnSetStatus;

    /// <summary>Unique among its unit's skills.</summary>
    string Id { get; set; }

    /// <summary>The name of the model that the skill was built from.</summary>
    string Key { get; }

    bool IsRange { get; }

    /// <summary>The button or AI request that starts it.</summary>
    string Family { get; }

    /// <summary>False while the skill is removed from its unit; the object is kept.</summary>
    bool Enabled { get; set; }

    ButtonState UseTrigger { get; }
    SkillStatus Status { get; }

    /// <summary>Seconds until it may be used again.</summary>
    float Cooldown { get; }

    float CooldownDuration { get; }

    /// <summary>The distance band in which the AI uses it. (0, 0) keeps it from being chosen by family.</summary>
    Vector2 UsageRange { get; }

    /// <summary>Null only for an <see cref="EmptySkill"/>, like the config provider.</summary>
    IUnit? Owner { get; }

    /// <summary>Null before the first use.</summary>
    ISkillTarget? Target { get; }

    IConfigProviderService? ConfigProvider { get; }
    int Priority { get; }

    /// <summary>As if it had never been used.</summary>
    void Reset();

    void Interrupt();

    /// <summary>Succeeds when the skill runs and does not outrank this priority.</summary>
    bool TryInterrupt(int priority);

    /// <summary>Starts it, without asking whether it is available.</summary>
    void Use();

    /// <summary>Offers a further press to the running skill. True when it takes it.</summary>
    bool TryContinue(ButtonState btnState);

    bool IsAvailable();

    /// <summary>Returns a copy stamped with this skill and its owner.</summary>
    DamageObject ConstructDamage(DamageObject baseDamage);
}
