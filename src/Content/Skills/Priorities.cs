namespace Arena.Content.Skills;

/// <summary>Which hits break off which skills: those of the same rank and of higher ones.</summary>
internal static class Priorities
{
    public const int Blow = 1;

    /// <summary>Only those like it stop it.</summary>
    public const int HeavyBlow = 2;

    public const int Evade = 10;
}
