namespace Arena.Common.Metagame.Core;

public sealed class AdToken(int amount) : Currency<AdToken>(amount)
{
    public AdToken() : this(0)
    {
    }

    public override Resource Clone() => new AdToken(Amount);
}
