using Arena.Game.Combat.Damage;

namespace Arena.Game.Combat.Handlers;

/// <summary>The steps that a hit goes through on the unit that takes it. Without any, nothing happens to the unit.</summary>
public sealed class UnitDamageHandler(IDamageHandler? first) : IDamagable
{
    public IDamageHandler? Chain { get; private set; } = first;

    public void AddHandler(IDamageHandler next)
    {
        if (Chain is null) Chain = next;
        else Chain.Last.SetNextHandler(next);
    }

    public void TakeHit(DamageObject damage) => Chain?.HandleDamage(damage, new());
}
