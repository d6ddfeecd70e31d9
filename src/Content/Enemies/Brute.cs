using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Slow and tough. Light blows do not stop his hammer, and combos don't hold him down for long.</summary>
public static class Brute
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = BruteCostume.First,
        Name = new("Brute", "Бугай"),
        Physique = Physique.Heavy,
        Type = EnemyType.Melee,
        Health = 140,
        Damage = 1.2f,
        Weapon = null,
        Skills = () => [EnemyAttacks.Smash("smash", cooldown: 2.5f, Finisher(Move.HugeHammer, 16))],
        Passives = () => [new PoiseModel { Key = "poise", Blows = 5, Seconds = 4 }],
        AI = new(EnemyTrees.Fighter, EnemyTactics.Heavyweight, WalkSpeed: 1.7f, RunSpeed: 3.4f)
        {
            AttackDelay = new(1, 2),
            AttackInterval = new(1.5f, 2.5f),
        },
        DrawnAfterLevel = 5,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = BruteCostume.Second,
        Name = new("Prize Bull", "Призовой бык"),
        Health = 190,
        Damage = 1.4f,
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 24,
    };
}
