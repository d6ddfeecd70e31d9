using static Arena.Content.Combat.Hits;

namespace Arena.Content.Heroes.Comet;

/// <summary>A courier who never learnt to brake: fast, hot and gone before the bill comes.</summary>
public static class CometHero
{
    public static readonly HeroDefinition Definition = new()
    {
        Figure = CometCostume.Figure,
        Name = new("Comet", "Комета"),
        OfferHeader = new("Express delivery", "Экспресс-доставка"),
        Physique = Physique.Light,
        LobbyPose = Move.LobbyHandsOnHips,
        Growth = new() { PartsFrom = 32, PartsUntil = 40, BornAt = 22, Health = 158, Damage = 0.79f, CritChance = 12 },
        Weapon = WeaponPresets.FistRockets,
        Abilities = () =>
        [
            Ability.Combo(Combo()), RunUp.With(Heavy(Move.JumpStrike, 10), reach: 2.6f), Ability.Evade(Evades.OfHero(8)),
        ],
        Skills =
        [
            SoftLanding.Skill,
            SpeedingTicket.Skill, SparksFly.Skill,
            Afterburner.Skill, HotPursuit.Skill, HeatHaze.Skill,
            FlareForDrama.Skill, Supernova.Skill, Reentry.Skill,
            ScatteredRockets.Skill, HotHands.Skill,
            ShootingStar.Skill,
        ],
    };

    public static CharacterId Id => Definition.Id;

    /// <summary>Light blows, and so many of them that nobody counts.</summary>
    private static AttackSkillModel Combo() => Combos.OfHero(
        "express", Light(Move.Jab, 7), Light(Move.Cross, 8), Finisher(Move.Knee, 15));
}
