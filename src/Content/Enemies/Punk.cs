using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Impatient: attacks again and again with his baton.</summary>
public static class Punk
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = PunkCostume.First,
        Name = new("Punk", "Панк"),
        Physique = Physique.Light,
        Type = EnemyType.Melee,
        Health = 60,
        Damage = 1,
        Weapon = WeaponPresets.Baton,
        Skills = () => EnemyAttacks.Armed(
            EnemyAttacks.Strike("baton", Heavy(Move.SlowBackhand, 9).Sounding(Sfx.HitMetal)), Light(Move.WideHook, 5)),
        AI = new(EnemyTrees.Fighter, EnemyTactics.Brawler, WalkSpeed: 2.2f, RunSpeed: 4.6f)
        {
            AttackDelay = new(0.6f, 1.6f),
            AttackInterval = new(0.5f, 1.2f),
            AttacksInARow = 3,
        },
        DrawnAfterLevel = 0,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = PunkCostume.Second,
        Name = new("Encore Punk", "Панк на бис"),
        Health = 80,
        Damage = 1.2f,
        Skills = () =>
        [
            FlyingKick.AtRunaway(),
            .. EnemyAttacks.Armed(
                EnemyAttacks.Strike(
                    "baton", Heavy(Move.SlowBackhand, 12).Sounding(Sfx.HitMetal), Heavy(Move.Haymaker, 6).Sounding(Sfx.HitMetal)),
                Light(Move.WideHook, 5)),
        ],
        Passives = () => [EnemyAttacks.StrikingBack()],
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 14,
    };
}
