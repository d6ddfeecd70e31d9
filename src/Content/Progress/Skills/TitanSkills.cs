/*
 * Holds the ids of Titan's skills and his tree: three branches leave GroundRules, stay apart for
 * three columns and meet in Paperwork, which leads to ProteinShake. Each row of Tree is one call
 * of SkillTree.Add.
 */
using static Arena.Content.Progress.Skills.SkillButtons;

namespace Arena.Content.Progress.Skills;

/// <summary>A retired strongman who rearranges the floor, and whoever stands on it.</summary>
public static class TitanSkills
{
    /// <summary>
    /// The hero's name at the front keeps an id apart from those of the other heroes, whose skills
    /// end up in one common set.
    /// </summary>
    public static readonly SkillId
        GroundRules = new("TitanGroundRules"),
        FourCourses = new("TitanFourCourses"),
        KnockKnock = new("TitanKnockKnock"),
        RushHour = new("TitanRushHour"),
        HeavyHands = new("TitanHeavyHands"),
        Aftershock = new("TitanAftershock"),
        LiftOutOfOrder = new("TitanLiftOutOfOrder"),
        ThickSkin = new("TitanThickSkin"),
        DemolitionDay = new("TitanDemolitionDay"),
        HammerThrow = new("TitanHammerThrow"),
        Paperwork = new("TitanPaperwork"),
        ProteinShake = new("TitanProteinShake");

    /// <summary>
    /// An empty button list marks a skill with nothing to press, such as HeavyHands. Rows keep
    /// their order in the tree, and the first is taken as its root, so new skills go below
    /// GroundRules.
    /// </summary>
    internal static readonly SkillTree Tree = new(Heroes.Titan)
    {
        { GroundRules, 550, [Tap(Power)], FourCourses, KnockKnock, RushHour },

        { FourCourses, 750, [Tap(Attack, 4)], HeavyHands },
        { KnockKnock, 800, [Hold(Power)], Aftershock },
        { RushHour, 850, [Tap(Gadget)], LiftOutOfOrder },

        { HeavyHands, 1200, [], ThickSkin },
        { Aftershock, 1300, [], DemolitionDay },
        { LiftOutOfOrder, 1400, [Hold(Gadget)], HammerThrow },

        { ThickSkin, 2000, [], Paperwork },
        { DemolitionDay, 2500, [Tap(Ultimate)], Paperwork },
        { HammerThrow, 2300, [Hold(Gadget)], Paperwork },

        { Paperwork, 4400, [Hold(Ultimate)], ProteinShake },

        { ProteinShake, 5500, [] },
    };
}
