namespace Arena.Game.Units.Stats;

public enum StatOperation
{
    Plus,
    Minus,
    Multiplie,
}

/// <summary>One change of one value.</summary>
public sealed record StatOperationModel(string Name, StatOperation Operation, float Value)
{
    public float DoOperation(float innerValue) => Operation switch
    {
        StatOperation.Plus => innerValue + Value,
        StatOperation.Minus => innerValue - Value,
        StatOperation.Multiplie => innerValue * Value,
        _ => innerValue,
    };
}
