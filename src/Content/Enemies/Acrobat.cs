using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>The fastest of them: a leap from afar or a wheel kick from near, and he is gone.</summary>
public static class Acrobat
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = AcrobatCostume.First,
        Name = new("Acrobat", "Акробат"),
        Physique = Physique.Acrobat,
        Type = EnemyType.Melee,
        Health = 55,
        Damage = 1.1f,
        Weapon = null,
        Skills = () => [FlyingKick.Model(damage: 9), EnemyAttacks.Strike("wheel", Heavy(Move.SlowWheel, 8)), Evades.OfEnemy()],
        AI = new(EnemyTrees.HitAndRun, EnemyTactics.Prowler, WalkSpeed: 2.6f, RunSpeed: 5.4f)
        {
            AttackDelay = new(0.8f, 1.8f),
            AttackInterval = new(0.8f, 2),
        },
        DrawnAfterLevel = 6,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = AcrobatCostume.Second,
        Name = new("Show-off", "Выскочка"),
        Health = 75,
        Damage = 1.3f,
        Skills = () => [FlyingKick.AtRunaway(), .. First.Skills()],
        Passives = () => [EnemyAttacks.StrikingBack()],
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 21,

        // Somebody else has a great number now.
        IsProvokedBy = skill => skill.Buttons.Contains(ButtonPress.Tap(SkillFamilies.Ultimate)),
    };
}
