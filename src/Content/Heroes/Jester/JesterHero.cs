using static Arena.Content.Combat.Hits;

namespace Arena.Content.Heroes.Jester;

/// <summary>A circus runaway: he throws people up, keeps them there and asks for applause.</summary>
public static class JesterHero
{
    public static readonly HeroDefinition Definition = new()
    {
        Figure = JesterCostume.Figure,
        Name = new("Jester", "Шут"),
        Physique = Physique.Acrobat,
        LobbyPose = Move.LobbyPerch,
        Rope = RopeStyle.Streamer,
        Growth = new() { PartsFrom = 2, PartsUntil = 5, BornAt = 4, Health = 133, Damage = 1.06f, CritChance = 10 },
        Abilities = () =>
        [
            Ability.Combo(Combo()), RunUp.With(Heavy(Move.CartwheelKick, 11), reach: 2.4f), Ability.Evade(Evades.OfHero(9)),
            .. WeaponSkills.OfHero(),
        ],
        Skills =
        [
            UpYouGo.Skill,
            JugglingAct.Skill, BananaPeel.Skill,
            Encore.Skill, PartyPopper.Skill, LaughingGas.Skill,
            Drumroll.Skill, StandingOvation.Skill, Marionette.Skill,
            Punchline.Skill, CurtainCall.Skill,
            LastLaugh.Skill,
        ],
    };

    public static CharacterId Id => Definition.Id;

    /// <summary>Never on both feet: every blow is a number of its own.</summary>
    private static AttackSkillModel Combo() => Combos.OfHero(
        "three rings", Light(Move.SideKick, 8), Light(Move.Palm, 8), Finisher(Move.SomersaultKick, 16));
}
