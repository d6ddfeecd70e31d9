namespace Arena.Game.Combat.Senders;

public sealed class AttackPowerSettings
{
    /// <summary>The full bar. Units never hold more than 100.</summary>
    public int AttackPowerLimit { get; set; } = 100;

    /// <summary>What the ultimate and the finishers need and spend.</summary>
    public int AttackPowerForUltimate { get; set; } = 65;

    /// <summary>Changes nothing.</summary>
    public int AttackPowerMinimal { get; set; } = 10;

    /// <summary>Changes nothing.</summary>
    public float AttackPowerScale { get; set; } = 0.14f;
}

/// <summary>Attack power makes hits harder.</summary>
public sealed class FocusMultiplicationConfig
{
    public FocusMultiplication[] FocusMultiplications { get; set; } = [];
}

/// <param name="FocusBordes">A band of attack power from 0 to 1. Its lower end is not part of it.</param>
/// <param name="Multiplication">Multiplies the damage.</param>
public sealed record FocusMultiplication(Vector2 FocusBordes, float Multiplication = 1.1f);
