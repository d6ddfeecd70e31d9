using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Heroes.Melee;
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
        Skills = () => [EnemyAttacks.Smash("smash", cooldown: 2.5f, Finisher(Move.HugeHammer, 19), Heavy(Move.Backhand, 4))],
        Passives = () => Temper(blows: 3),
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
        Health = 180,
        Damage = 1.4f,
        Skills = () => [Charge(), FlyingKick.AtRunaway(), .. First.Skills()],
        Passives = () => Temper(blows: 2),
        AI = First.AI.Hastened(),
    };

    /// <param name="blows">So many in a row he puts up with.</param>
    private static PassiveSkillModel[] Temper(int blows) =>
    [
        new PoiseModel { Key = "poise", Blows = blows, Seconds = 3 },
        new AddAttributesModel { Key = "stubborn", Attributes = [DamageChains.Stubborn] },
    ];

    /// <summary>He only sees what is straight ahead, and runs where he looked when he stamped: one step aside is enough.</summary>
    private static RageRunSkillModel Charge()
    {
        var charge = MeleeSkills.Charge("bull", cooldown: 12, Move.Bellow, Move.BullRun, Move.BullRunStop, damage: 9, width: 1.6f);
        charge.SkillFamily = SkillFamilies.Attack;
        charge.UsageRange = new(0, 9);
        charge.SearchConfig = Searches.DownTheCorridor(nearest: 3.5f, farthest: 9);
        charge.LongAttack.OnHero();
        return charge;
    }
}
