namespace Arena.Game.Combat.Damage;

/// <summary>The numbers and marks of a hit.</summary>
public sealed class DamageData
{
    public DamageData() => Attributes = [];

    public DamageData(DamageData source)
    {
        Attributes = [.. source.Attributes];
        Damage = source.Damage;
        Focus = source.Focus;
    }

    public List<DamageAttribute> Attributes { get; set; }
    public float Damage { get; set; }

    /// <summary>Attack power that the attacker gains.</summary>
    public int Focus { get; set; }

    /// <summary>Adds a mark that the hit does not have yet.</summary>
    public void Mark(DamageAttribute attribute)
    {
        if (!Attributes.Contains(attribute)) Attributes.Add(attribute);
    }

    public override string ToString() => string.Concat(Attributes.Select(attribute => $"{attribute} "));
}
