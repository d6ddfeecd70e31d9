using static Arena.Content.Combat.Hits;

namespace Arena.Content.Heroes.Lynx;

/// <summary>An alley cat with a spool of line on each wrist: nobody is out of his reach.</summary>
public static class LynxHero
{
    public static readonly HeroDefinition Definition = new()
    {
        Figure = LynxCostume.Figure,
        Name = new("Lynx", "Рысь"),
        Physique = Physique.Light,
        LobbyPose = Move.LobbyArmsFolded,
        Growth = new() { Health = 153, CritChance = 8 },
        Abilities = () => [Ability.Combo(Combo()), Ability.Evade(Evades.OfHero(9)), .. WeaponSkills.OfHero()],
        Skills =
        [
            ZipKick.Skill,
            CatAndMouse.Skill, ReelIn.Skill, Pounce.Skill,
            FourPaws.Skill, YoYo.Skill, Clothesline.Skill,
            Claws.Skill, Catastrophe.Skill, Chandelier.Skill,
            KneeToMeetYou.Skill, ReturnToSender.Skill, BallOfYarn.Skill,
            NineLives.Skill,
        ],
    };

    public static CharacterId Id => Definition.Id;

    /// <summary>Quick hands, and the legs have the last word.</summary>
    private static AttackSkillModel Combo() => Combos.OfHero(
        "three paws", Light(Move.Jab, 8), Light(Move.Hook, 9), Finisher(Move.HighKick, 14));
}
