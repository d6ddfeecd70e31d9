using static Arena.Content.Combat.Hits;

namespace Arena.Content.Heroes.Vanguard;

/// <summary>A knight with perfect manners and a very large shield: he answers whatever he is dealt.</summary>
public static class VanguardHero
{
    public static readonly HeroDefinition Definition = new()
    {
        Figure = VanguardCostume.Figure,
        Name = new("Vanguard", "Авангард"),
        OfferHeader = new("Knight for hire", "Рыцарь по найму"),
        Physique = Physique.Light,
        LobbyPose = Move.LobbySalute,
        Growth = new() { PartsFrom = 8, PartsUntil = 15, BornAt = 17, Health = 115, Damage = 0.6f },
        Abilities = () =>
        [
            Ability.Combo(Combo()), RunUp.With(Heavy(Move.Boot, 13)), Ability.Evade(Evades.OfHero(8.5f)),
            .. WeaponSkills.OfHero(),
        ],
        Skills =
        [
            NotToday.Skill,
            ByTheBook.Skill, PardonMe.Skill, DoorToDoor.Skill,
            KneelPlease.Skill, CourtesyCall.Skill,
            Riposte.Skill, LastStand.Skill, PlanB.Skill,
            Feast.Skill, Accolade.Skill,
            Oath.Skill,
        ],
    };

    public static CharacterId Id => Definition.Id;

    /// <summary>The shield opens, the fist follows, and the knee begs your pardon.</summary>
    private static AttackSkillModel Combo() => Combos.OfHero(
        "manners", Light(Move.Jab, 8), Light(Move.Cross, 9), Finisher(Move.Knee, 15));
}
