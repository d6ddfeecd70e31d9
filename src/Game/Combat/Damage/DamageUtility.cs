namespace Arena.Game.Combat.Damage;

public static class DamageUtility
{
    /// <summary>Whom messages about the hit are credited to: its target, when the attacker is missing or gone.</summary>
    public static IUnit SenderTo(this DamageObject damage, IUnit target) => damage.LivingInflictor() ?? target;

    public static IUnit? LivingInflictor(this DamageObject damage) =>
        damage.TemporaryData.Inflictor is { } inflictor && inflictor.IsAlive() ? inflictor : null;
}
