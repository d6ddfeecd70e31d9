using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Fires bursts of three.</summary>
public static class Gunner
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = GunnerCostume.First,
        Name = new("Gunner", "Автоматчик"),
        Physique = Physique.Light,
        Type = EnemyType.Range,
        Health = 45,
        Damage = 1,
        Weapon = WeaponPresets.Rifle,
        Skills = () => EnemyAttacks.Armed(EnemyAttacks.Shooting("rifle", shots: 3, damage: 4.5f, clip: 9), Heavy(Move.ShoveOff, 6)),
        AI = EnemyAI.Marksman,
        DrawnAfterLevel = 7,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = GunnerCostume.Second,
        Name = new("Overtime Gunner", "Сверхурочный"),
        Health = 60,
        Damage = 1.2f,
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 33,
    };
}
