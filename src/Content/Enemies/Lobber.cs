using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Throws things from behind his friends.</summary>
public static class Lobber
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = LobberCostume.First,
        Name = new("Lobber", "Метатель"),
        Physique = Physique.Light,
        Type = EnemyType.Range,
        Health = 45,
        Damage = 1,
        Weapon = null,
        Skills = () => [EnemyAttacks.Strike("kick", Heavy(Move.ShoveOff, 6))],
        AI = EnemyAI.Marksman,
        DrawnAfterLevel = null,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = LobberCostume.Second,
        Name = new("Bombardier", "Бомбардир"),
        Health = 60,
        Damage = 1.2f,
        AI = First.AI.Hastened(),
        DrawnAfterLevel = null,
    };
}
