using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Passive;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Skills.EnemyAttacks;

namespace Arena.Content.Enemies;

/// <summary>The boss of the story. Made of iron: nothing throws him off. The less health he has, the more he does at a time.</summary>
public static class Furnace
{
    public static readonly EnemyDefinition Boss = new()
    {
        Figure = FurnaceCostume.Figure,
        Name = new("The Furnace", "Топка"),
        Physique = Physique.Heavy,
        Type = EnemyType.Melee,
        Health = 360,
        Damage = 0.78f,
        Weapon = null,
        Skills = () => [],
        // Not a stage's: between two stages a rope could pull or throw him.
        Passives = () => [new AddAttributesModel { Key = "iron", Attributes = [DamageChains.Unshakable] }],
        Stages = Stages,
        Grumble = new("Hands off! I stole that fair and square.", "Руки прочь! Это честно награблено."),
        AI = new(EnemyTrees.Fighter, EnemyTactics.Heavyweight, WalkSpeed: 2, RunSpeed: 4)
        {
            AttackDelay = new(0.6f, 1.2f),
            AttackInterval = new(0.8f, 1.6f),
            Group = AttackTokens.Boss,
        },
        DrawnAfterLevel = null,
    };

    private static UnitStage[] Stages() => BossStages.Of(
        Move.Bellow,
        [
            Quake.Model("quake", damage: 16, radius: 3, cooldown: 12),
            Smash("fist", 1.5f, Heavy(Move.BigSwing, 12)),
        ],
        [
            CoalRain.Model("coals", damage: 12, coals: 3, cooldown: 16),
            Quake.Model("quake", damage: 16, radius: 3, cooldown: 12),
            Smash("fists", 1.5f, Heavy(Move.BigSwing, 12), Finisher(Move.Backhand, 14)),
        ],
        [
            CoalRain.Model("more coals", damage: 12, coals: 5, cooldown: 14),
            Quake.Model("great quake", damage: 20, radius: 3.8f, cooldown: 10),
            Smash("rage", 1, Heavy(Move.BigSwing, 12), Heavy(Move.Backhand, 12), Finisher(Move.Hammer, 20)),
        ]);
}
