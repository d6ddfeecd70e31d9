namespace Arena.Game.Skills.Passive;

public enum UnitEvent
{
    TakeHit,
    HealthChanged,
}

/// <summary>An effect that a unit carries without doing anything for it.</summary>
public interface IPassiveSkill
{
    string Key { get; }

    /// <summary>Seconds since it was last activated.</summary>
    float Lifetime { get; }

    /// <summary>Null for one that lasts for ever.</summary>
    float? TimeLeft { get; }

    /// <summary>Its effect is on the unit.</summary>
    bool IsActive { get; }

    /// <summary>The unit is meant to have it.</summary>
    bool IsEnable { get; set; }

    PassiveSkillModel Model { get; }
    void Activate();
    void Deactivate();
    void Tick(float step);
    void HandleEvent(UnitEvent eventType);
}

public abstract class PassiveSkillModel : SkillModel
{
    /// <summary>In seconds; a negative one lasts for ever.</summary>
    public float Duration { get; set; } = -1;

    private protected override string Kind => "passive_skill";

    public abstract IPassiveSkill CreateSkill(IUnit unit);
}
