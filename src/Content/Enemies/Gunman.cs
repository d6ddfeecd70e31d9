using Arena.Game.Levels.Enemies;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>One well-aimed shot at a time.</summary>
public static class Gunman
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = GunmanCostume.First,
        Name = new("Gunman", "Стрелок"),
        Physique = Physique.Light,
        Type = EnemyType.Range,
        Health = 45,
        Damage = 1,
        Weapon = WeaponPresets.Pistol,
        Skills = () => EnemyAttacks.Armed(EnemyAttacks.Shooting("pistol", shots: 1, damage: 9, clip: 6), Heavy(Move.ShoveOff, 6)),
        AI = EnemyAI.Marksman,
        DrawnAfterLevel = 0,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = GunmanCostume.Second,
        Name = new("Quick Draw", "Быстрая рука"),
        Health = 60,
        Damage = 1.2f,
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 17,
    };
}
