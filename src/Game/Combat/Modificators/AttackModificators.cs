namespace Arena.Game.Combat.Modificators;

/// <summary>One change of a hit.</summary>
public interface IAttackModificator
{
    /// <param name="damage">The copy of the unit that is hit.</param>
    void Modify(DamageObject damage);
}

/// <summary>Rounded down to whole points.</summary>
public sealed record DamageValueAttackModificator(DamageValueAttackModificatorData Data) : IAttackModificator
{
    public void Modify(DamageObject damage) => damage.Data.Damage = MathF.Floor(damage.Data.Damage * Data.ExpressionMultiplication);
}

/// <summary>Removes one occurrence of each attribute, then adds.</summary>
public sealed record DamageAttributeAttacksModificator(DamageAttributeAttacksModificatorData Data) : IAttackModificator
{
    public void Modify(DamageObject damage)
    {
        foreach (var attribute in Data.RemoveAttributes) damage.Data.Attributes.Remove(attribute);
        damage.Data.Attributes.AddRange(Data.AddAttributes);
    }
}

public sealed record ClearReactionAttacksModificator : IAttackModificator
{
    public void Modify(DamageObject damage) => damage.Reactions.Reactions.Clear();
}

/// <summary>For units that shake off stuns and webs sooner, or later, than others.</summary>
public sealed record StunDurationAttackModificator(StunDurationAttackModificatorData Data) : IAttackModificator
{
    public void Modify(DamageObject damage)
    {
        var reactions = damage.Reactions.Reactions;
        for (var i = 0; i < reactions.Count; i++)
            reactions[i] = reactions[i] switch
            {
                StunnReactionData stun => stun with { RecoveryDuration = stun.RecoveryDuration * Data.StunExpressionMultiplication },
                WebDisableReactionData web => web with { DisableDuration = web.DisableDuration * Data.WebDisableExpressionMultiplication },
                var other => other,
            };
    }
}

public sealed record DoNotPlayEffectsModificator : IAttackModificator
{
    public void Modify(DamageObject damage) => damage.Effects = damage.Effects with { ShowFX = false };
}
