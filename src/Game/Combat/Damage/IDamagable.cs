namespace Arena.Game.Combat.Damage;

/// <summary>Units, and props that break.</summary>
public interface IDamagable
{
    void TakeHit(DamageObject damageObject);
}
