using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Circles the hero, lands two quick blows and leaps away.</summary>
public static class Hood
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = HoodCostume.First,
        Name = new("Hood", "Капюшон"),
        Physique = Physique.Light,
        Type = EnemyType.Melee,
        Health = 60,
        Damage = 1,
        Weapon = null,
        Skills = () => [EnemyAttacks.Strike("one two", Light(Move.WideHook, 8).Grazing(), Light(Move.Cross, 3)), Evades.OfEnemy()],
        AI = new(EnemyTrees.HitAndRun, EnemyTactics.Prowler, WalkSpeed: 2.4f, RunSpeed: 5)
        {
            AttackDelay = new(0.8f, 2),
            AttackInterval = new(1, 2.2f),
        },
        DrawnAfterLevel = 0,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = HoodCostume.Second,
        Name = new("Alley Cat", "Дворовый кот"),
        Health = 80,
        Damage = 1.2f,
        Skills = () => [FlyingKick.AtRunaway(), .. First.Skills()],
        Passives = () => [EnemyAttacks.StrikingBack()],
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 10,
    };
}
