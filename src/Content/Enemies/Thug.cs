using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>The plain brawler: one big swing that can be seen coming.</summary>
public static class Thug
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = ThugCostume.First,
        Name = new("Thug", "Громила"),
        Physique = Physique.Light,
        Type = EnemyType.Melee,
        Health = 60,
        Damage = 1,
        Weapon = null,
        Skills = () => [EnemyAttacks.Strike("swing", Heavy(Move.BigSwing, 9))],
        AI = new(EnemyTrees.Fighter, EnemyTactics.Brawler, WalkSpeed: 2, RunSpeed: 4.2f)
        {
            AttackDelay = new(1, 2.4f),
            AttackInterval = new(1, 2),
        },
        DrawnAfterLevel = 0,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = ThugCostume.Second,
        Name = new("Batter", "Бита"),
        Health = 80,
        Damage = 1.2f,
        Weapon = WeaponPresets.Bat,
        Skills = () =>
        [
            FlyingKick.AtRunaway(),
            .. EnemyAttacks.Armed(
                EnemyAttacks.Strike("bat", Heavy(Move.BigSwing, 12).Sounding(Sfx.HitBat), Heavy(Move.Backhand, 5).Sounding(Sfx.HitBat)),
                Light(Move.WideHook, 5)),
        ],
        Passives = () => [EnemyAttacks.StrikingBack()],
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 10,
    };
}
