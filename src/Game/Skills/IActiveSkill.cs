using Arena.Game.Foundation.Input;

namespace Arena.Game.Skills;

/// <summary>Something that a unit does on request.</summary>
public interface IActiveSkill
{
    /// <summary>Raised with every assignment of the status, also of the same one, inside the change.</summary>
    event Action<SkillStatus>? OnSetStatus;

    /// <summary>Tells the skill from all others of its unit.</summary>
    string Id { get; set; }

    /// <summary>The name of the model that the skill was built from.</summary>
    string Key { get; }

    bool IsRange { get; }

    /// <summary>The button, or the request, that it answers.</summary>
    string Family { get; }

    /// <summary>False while the unit does not have it. Its object stays.</summary>
    bool Enabled { get; set; }

    ButtonState UseTrigger { get; }
    SkillStatus Status { get; }

    /// <summary>Seconds until it may be used again.</summary>
    float Cooldown { get; }

    float CooldownDuration { get; }

    /// <summary>From how near to how far an enemy uses it. (0, 0) keeps it from being chosen by family.</summary>
    Vector2 UsageRange { get; }

    IUnit Owner { get; }

    /// <summary>None before the first use.</summary>
    ISkillTarget? Target { get; }

    IConfigProviderService ConfigProvider { get; }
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

    /// <summary>A copy that names this skill and its owner.</summary>
    DamageObject ConstructDamage(DamageObject baseDamage);
}
