namespace Arena.Common.Metagame.Core;

/// <summary>What the golden chest costs.</summary>
public sealed class HeroToken(int amount) : Currency<HeroToken>(amount)
{
    public HeroToken() : this(0)
    {
    }

    public override Resource Clone() => new HeroToken(Amount);
}
