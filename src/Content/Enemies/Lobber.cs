using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Heroes.Throwables;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>Throws from behind his friends: acid, or grenades. A ring on the floor shows where it will land.</summary>
public static class Lobber
{
    public static readonly EnemyDefinition First = new()
    {
        Figure = LobberCostume.First,
        Name = new("Lobber", "Метатель"),
        Physique = Physique.Light,
        Type = EnemyType.Range,
        Health = 45,
        Damage = 1,
        Weapon = null,
        Skills = () => [Acid(), Shove()],
        AI = EnemyAI.Marksman,
        DrawnAfterLevel = 8,
    };

    public static readonly EnemyDefinition Second = First with
    {
        Figure = LobberCostume.Second,
        Name = new("Bombardier", "Бомбардир"),
        Health = 60,
        Damage = 1.2f,
        Skills = () => [Grenade(), Shove()],
        AI = First.AI.Hastened(),
        DrawnAfterLevel = 44,
    };

    /// <summary>His friends are not spared: the player can lure them into it.</summary>
    private static ThrowPoisonSkillModel Acid()
    {
        var burn = Poison(3, Color.FromHex(0x8FD63A)).Marked(DamageAttributesUtility.IgnoreTeam).Sounding(Sfx.CryHurt);
        var acid = new PoisonSettings { Duration = 4.2f, AttacksCount = 7, Damage = burn };
        return Lobbed(new ThrowPoisonSkillModel
        {
            Key = "acid",
            ThrowObject = Throwables.AcidBottle(acid),
            OptimalThrowDistance = 6,
            HeightCurve = Throwables.Arc,
            ThrowDelay = 0.25f,
            PoisonSettings = acid,
        });
    }

    private static ThrowGrenadeSkillModel Grenade() => Lobbed(new ThrowGrenadeSkillModel
    {
        Key = "grenade",
        ThrowObject = Throwables.Grenade(radius: 1.6f),
        OptimalThrowDistance = 6,
        HeightCurve = Throwables.Arc,
        Damage = Blast(12, size: 2.3f).OnHero(),
    });

    /// <summary>
    /// Never from near: a short flight would leave no time to step aside. It has no cooldown, or he would run in to kick meanwhile.
    /// </summary>
    private static T Lobbed<T>(T model) where T : AbstractThrowSkillModel
    {
        model.SkillFamily = SkillFamilies.Attack;
        model.BreakPriority = Priorities.Blow;
        model.IsRange = true;
        model.UsageRange = new(4, 8);
        model.SearchConfig = Searches.Somebody(12);
        model.SearchConfig.AngleScanVolumeConfig = model.SearchConfig.AngleScanVolumeConfig! with { AvailableDistance = new(3.5f, 12) };
        model.ThrowTrigger = Play(Move.ThrowBottle);
        model.FlyDuration = 1.3f;
        model.MaxHeight = 4;
        return model;
    }

    private static AttackSkillModel Shove() => EnemyAttacks.Strike("kick", Heavy(Move.ShoveOff, 6));
}
