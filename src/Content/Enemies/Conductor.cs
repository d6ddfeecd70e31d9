using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Passive;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Skills.EnemyAttacks;

namespace Arena.Content.Enemies;

/// <summary>
/// The other boss. Where <see cref="Furnace"/> has to be kept away from, he has to be caught: he strikes, leaps out of reach, and lets
/// lightning loose on whoever stays at a distance.
/// </summary>
public static class Conductor
{
    public static readonly EnemyDefinition Boss = new()
    {
        Figure = ConductorCostume.Figure,
        Name = new("The Conductor", "Дирижёр"),
        Physique = Physique.Light,
        Type = EnemyType.Melee,
        Health = 400,
        Damage = 0.88f,
        Weapon = null,
        Skills = () => [Evades.OfEnemy()],
        Passives = () => [new AddAttributesModel { Key = "poised", Attributes = [DamageChains.Unshakable] }],
        Stages = Stages,
        Grumble = new("Applause would have been quite enough!", "Хватило бы и аплодисментов!"),
        AI = new(EnemyTrees.HitAndRun, EnemyTactics.Prowler, WalkSpeed: 2.6f, RunSpeed: 5.4f)
        {
            AttackDelay = new(0.5f, 1),
            AttackInterval = new(0.6f, 1.4f),
            Group = AttackTokens.Boss,
        },
        DrawnAfterLevel = null,
    };

    private static UnitStage[] Stages() => BossStages.Of(
        Move.Overture,
        [
            Thunder.Row("solo", damage: 14, cooldown: 9),
            Strike("wand", Heavy(Move.SlowBackhand, 10).Sounding(Sfx.HitBat)),
        ],
        [
            Thunder.Circle("tutti", damage: 15, cooldown: 14),
            Thunder.Row("solo", damage: 14, cooldown: 9),
            Strike("wand", Heavy(Move.SlowBackhand, 12).Sounding(Sfx.HitBat), Heavy(Move.ClubBackswing, 7).Sounding(Sfx.HitBat)),
        ],
        [
            Thunder.Circle("finale", damage: 17, cooldown: 10),
            Thunder.Row("solo", damage: 15, cooldown: 6),
            Strike("wand", Heavy(Move.SlowBackhand, 12).Sounding(Sfx.HitBat), Heavy(Move.ClubBackswing, 7).Sounding(Sfx.HitBat)),
        ]);
}
