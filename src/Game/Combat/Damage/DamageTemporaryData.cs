namespace Arena.Game.Combat.Damage;

/// <summary>What is stamped on a hit when it is sent.</summary>
public sealed class DamageTemporaryData
{
    public DamageTemporaryData()
    {
    }

    public DamageTemporaryData(DamageTemporaryData source)
    {
        Inflictor = source.Inflictor;
        Skill = source.Skill;
        Priority = source.Priority;
        Token = source.Token;
    }

    /// <summary>A hit without one lands on everybody.</summary>
    public IUnit? Inflictor { get; set; }

    public IActiveSkill? Skill { get; set; }

    /// <summary>Skills with a higher one are not interrupted by the hit.</summary>
    public int Priority { get; set; }

    /// <summary>
    /// Tells one shot or one sweep from all others, through all copies: whoever may touch a unit several times stamps a new one
    /// and compares it with that of the unit's last hit.
    /// </summary>
    public HitToken? Token { get; set; }
}

public sealed class HitToken;
