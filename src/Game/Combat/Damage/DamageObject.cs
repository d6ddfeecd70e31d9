namespace Arena.Game.Combat.Damage;

/// <summary>
/// All that one hit carries from an attacker to a target. Content writes it; in a fight only copies are changed,
/// and whoever hands a hit on makes a copy of his own.
/// </summary>
public sealed class DamageObject
{
    public DamageObject()
    {
        AttackTrigger = AnimatorTriggerInfo.None;
        Data = new();
        Effects = new();
        Collider = new();
        Reactions = new();
        TemporaryData = new();
    }

    /// <summary>Independent of the source. What nobody can change is shared.</summary>
    public DamageObject(DamageObject source)
    {
        AttackTrigger = source.AttackTrigger;
        Data = new(source.Data);
        Effects = source.Effects;
        Collider = source.Collider;
        Reactions = new(source.Reactions);
        TemporaryData = new(source.TemporaryData);
    }

    /// <summary>The attacker's animation.</summary>
    public AnimatorTriggerInfo AttackTrigger { get; set; }

    public DamageData Data { get; set; }
    public DamageEffects Effects { get; set; }
    public DamageCollider Collider { get; set; }

    /// <summary>What the target goes through, in this order, when the hit interrupts it.</summary>
    public ReactionsDataPack Reactions { get; set; }

    /// <summary>Who sent the hit. Never authored.</summary>
    public DamageTemporaryData TemporaryData { get; }
}
