namespace Arena.Common.Metagame.Core;

/// <summary>The soft currency.</summary>
public sealed class Cash(int amount) : Currency<Cash>(amount)
{
    public Cash() : this(0)
    {
    }

    public override Resource Clone() => new Cash(Amount);
}
