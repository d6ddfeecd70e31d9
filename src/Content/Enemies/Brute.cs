using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Passive;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Slow and tough. Light blows do not stop his hammer, and after three of them he strikes back.</summary>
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
        Skills = () => [EnemyAttacks.Smash("smash", cooldown: 2.5f, Finisher(Move.HugeHammer, 17))],
        Passives = () =>
        [
            new PoiseModel { Key = "poise", Blows = 3, Seconds = 3 },
            new AddAttributesModel { Key = "stubborn", Attributes = [DamageChains.Stubborn] },
        ],
        AI = new(EnemyTrees.Fighter, EnemyTactics.Heavyweight, WalkSpeed: 1.7f, RunSpeed: 3.4f)
        {
            AttackDelay = new(0.5f, 1),
            AttackInterval = new(1.5f, 2.5f),
            AttacksInARow = 4,
            Group = AttackTokens.Heavy,
        },

        // The fights name their brutes: more of them by chance would be too many.
        DrawnAfterLevel = null,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = BruteCostume.Second,
        Name = new("Prize Bull", "Призовой бык"),
        Health = 190,
        Damage = 1.4f,
        AI = First.AI.Hastened(),
    };
}
