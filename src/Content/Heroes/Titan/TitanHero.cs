using static Arena.Content.Combat.Hits;

namespace Arena.Content.Heroes.Titan;

/// <summary>A retired strongman who rearranges the floor, and whoever stands on it.</summary>
public static class TitanHero
{
    public static readonly HeroDefinition Definition = new()
    {
        Figure = TitanCostume.Figure,
        Name = new("Titan", "Титан"),
        OfferHeader = new("The big man wants in", "Силач просится в команду"),
        Physique = Physique.Heavy,
        LobbyPose = Move.LobbyKnuckles,
        Rope = RopeStyle.Hawser,
        Growth = new() { PartsFrom = 19, PartsUntil = 30, BornAt = 19, Health = 113, Damage = 0.82f, CritChance = 3 },
        Abilities = () =>
        [
            Ability.Combo(Combo()), RunUp.With(Heavy(Move.HeadButt, 14)), Ability.Evade(Evades.OfHero(7.5f)),
            .. WeaponSkills.OfHero(),
        ],
        Skills =
        [
            GroundRules.Skill,
            FourCourses.Skill, KnockKnock.Skill, RushHour.Skill,
            HeavyHands.Skill, Aftershock.Skill, LiftOutOfOrder.Skill,
            ThickSkin.Skill, DemolitionDay.Skill, HammerThrow.Skill,
            Paperwork.Skill,
            ProteinShake.Skill,
        ],
    };

    public static CharacterId Id => Definition.Id;

    /// <summary>Few blows, and each is heard next door.</summary>
    private static AttackSkillModel Combo() => Combos.OfHero(
        "three courses", Heavy(Move.GutPunch, 10), Heavy(Move.Backhand, 12), Finisher(Move.Hammer, 22));
}
