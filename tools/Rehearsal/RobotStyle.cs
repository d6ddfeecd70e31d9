namespace Arena.Rehearsal;

/// <summary>How a <see cref="RobotPlayer"/> fights.</summary>
public enum RobotStyle
{
    /// <summary>Blows, a dive now and then, and all his skills, one after the other.</summary>
    Ordinary,

    /// <summary>The same, but he presses his other buttons in the middle of blows and dives, too.</summary>
    Hasty,

    /// <summary>He walks and presses the attack button, and nothing else.</summary>
    OnlyAttacks,

    /// <summary>Dodge, hit, dodge.</summary>
    DodgeAndHit,
}
