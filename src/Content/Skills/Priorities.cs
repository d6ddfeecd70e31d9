namespace Arena.Content.Skills;

/// <summary>Which hits break off which skills: those of the same rank and of higher ones.</summary>
public static class Priorities
{
    /// <summary>Breaks off nothing, not even a skill without a rank.</summary>
    public const int None = -1;

    public const int Blow = 1;

    /// <summary>Light blows do not interrupt it.</summary>
    public const int HeavyBlow = 2;

    /// <summary>Above bullets: nothing knocks a hero out of a leap.</summary>
    public const int Leap = 5;

    public const int Evade = 10;

    public const int Finisher = 20;
}
