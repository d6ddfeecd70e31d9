/*
 * Holds the ids of Comet's skills and the tree that prices and links them. The ids are made first,
 * and each row of Tree then becomes one call of SkillTree.Add, which turns it into a SkillConfig.
 */
using static Arena.Content.Progress.Skills.SkillButtons;

namespace Arena.Content.Progress.Skills;

/// <summary>A courier who never learnt to brake: fast, hot and gone before the bill comes.</summary>
public static class CometSkills
{
    /// <summary>
    /// These have to stay above Tree: static fields are set from top to bottom, and a tree built
    /// earlier would take in ids that are not set yet.
    /// </summary>
    public static readonly SkillId
        SoftLanding = new("CometSoftLanding"),
        SpeedingTicket = new("CometSpeedingTicket"),
        SparksFly = new("CometSparksFly"),
        Afterburner = new("CometAfterburner"),
        HotPursuit = new("CometHotPursuit"),
        HeatHaze = new("CometHeatHaze"),
        FlareForDrama = new("CometFlareForDrama"),
        Supernova = new("CometSupernova"),
        Reentry = new("CometReentry"),
        ScatteredRockets = new("CometScatteredRockets"),
        HotHands = new("CometHotHands"),
        ShootingStar = new("CometShootingStar");

    /// <summary>
    /// SoftLanding has to stay the first row, because Root reads the first entry. Paths may meet
    /// again: SpeedingTicket and SparksFly both open HotPursuit. The whole tree costs 35100.
    /// </summary>
    internal static readonly SkillTree Tree = new(Heroes.Comet)
    {
        { SoftLanding, 800, [Tap(Power)], SpeedingTicket, SparksFly },

        { SpeedingTicket, 1000, [Tap(Attack, 5)], Afterburner, HotPursuit },
        { SparksFly, 1100, [Tap(Gadget)], HotPursuit, HeatHaze },

        { Afterburner, 1600, [], FlareForDrama },
        { HotPursuit, 1700, [Hold(Power)], Supernova },
        { HeatHaze, 1500, [], Reentry },

        { FlareForDrama, 2600, [Hold(Gadget)], ScatteredRockets },
        { Supernova, 3400, [Tap(Ultimate)], ScatteredRockets, HotHands },
        { Reentry, 2900, [Hold(Power)], HotHands },

        { ScatteredRockets, 5200, [Hold(Gadget)], ShootingStar },
        { HotHands, 4800, [], ShootingStar },

        { ShootingStar, 8500, [Hold(Ultimate)] },
    };
}
