namespace Arena.Game.Combat.Blows;

/// <summary>Makes blows felt by whoever watches. For the fight itself nothing changes.</summary>
public interface IBlowDirector
{
    void Strike(IUnit victim, DamageObject damage);

    /// <summary>The blow that decides it.</summary>
    void Finish(IUnit victim, DamageObject damage);
}
