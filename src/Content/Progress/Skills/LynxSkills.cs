/*
 * Holds the ids of Lynx's skills and the tree that links them, from ZipKick through three branches
 * to NineLives. Static fields are set in the order they are written, so the ids come first and
 * Tree, which reads them, after.
 */
using static Arena.Content.Progress.Skills.SkillButtons;

namespace Arena.Content.Progress.Skills;

/// <summary>An alley cat with a spool of line on each wrist: nobody is out of his reach.</summary>
public static class LynxSkills
{
    /// <summary>
    /// Each id needs exactly one row in Tree: without a row it gets no SkillConfig there, and a
    /// second row would add a second config under the same id.
    /// </summary>
    public static readonly SkillId
        ZipKick = new("LynxZipKick"),
        FourPaws = new("LynxFourPaws"),
        ReelIn = new("LynxReelIn"),
        Pounce = new("LynxPounce"),
        Claws = new("LynxClaws"),
        YoYo = new("LynxYoYo"),
        Clothesline = new("LynxClothesline"),
        CatAndMouse = new("LynxCatAndMouse"),
        Catastrophe = new("LynxCatastrophe"),
        Chandelier = new("LynxChandelier"),
        KneeToMeetYou = new("LynxKneeToMeetYou"),
        ReturnToSender = new("LynxReturnToSender"),
        NineLives = new("LynxNineLives");

    /// <summary>
    /// The blank lines part the columns of the skills screen, and a row opens only skills of the
    /// next group. Catastrophe, in the fourth, opens KneeToMeetYou and ReturnToSender, both in the
    /// fifth.
    /// </summary>
    internal static readonly SkillTree Tree = new(Heroes.Lynx)
    {
        { ZipKick, 100, [Tap(Gadget)], FourPaws, ReelIn, Pounce },

        { FourPaws, 150, [Tap(Attack, 4)], Claws },
        { ReelIn, 180, [Hold(Gadget)], YoYo },
        { Pounce, 200, [Tap(Power)], Clothesline },

        { Claws, 300, [], CatAndMouse },
        { YoYo, 380, [Hold(Gadget)], Catastrophe },
        { Clothesline, 340, [Hold(Power)], Chandelier },

        { CatAndMouse, 550, [], KneeToMeetYou },
        { Catastrophe, 700, [Tap(Ultimate)], KneeToMeetYou, ReturnToSender },
        { Chandelier, 620, [Tap(Gadget)], ReturnToSender },

        { KneeToMeetYou, 1100, [Hold(Ultimate)], NineLives },
        { ReturnToSender, 1300, [Hold(Ultimate)], NineLives },

        { NineLives, 2400, [] },
    };
}
