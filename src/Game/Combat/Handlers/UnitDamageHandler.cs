namespace Arena.Game.Combat.Handlers;

/// <summary>The steps that a hit goes through on the unit that takes it. Without any, nothing happens to the unit.</summary>
public sealed class UnitDamageHandler(IDamageHandler? first) : IDamagable
{
    public IDamageHandler? Chain { get; private set; } = first;

    /// <summary>For whoever wants to look at the chain while developing.</summary>
    public IEnumerable<string> HandlersNames
    {
        get
        {
            for (var handler = Chain; handler is not null; handler = handler.Next) yield return handler.Name;
        }
    }

    public void AddHandler(IDamageHandler next)
    {
        if (Chain is null) Chain = next;
        else Chain.Last.SetNext(next);
    }

    public void TakeHit(DamageObject damage) => Chain?.HandleDamage(damage, new());
}
