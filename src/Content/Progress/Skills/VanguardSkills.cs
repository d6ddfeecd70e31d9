/*
 * Holds the ids of Vanguard's skills and his tree, which starts at NotToday for 350 and ends at
 * Oath for 4400. SkillTree stamps the hero's id on each skill, so the rows don't repeat it.
 */
using static Arena.Content.Progress.Skills.SkillButtons;

namespace Arena.Content.Progress.Skills;

/// <summary>A knight with perfect manners and a very large shield: he answers whatever he is dealt.</summary>
public static class VanguardSkills
{
    /// <summary>
    /// Tree reads these fields while the class is being initialised, so they have to be declared
    /// before it.
    /// </summary>
    public static readonly SkillId
        NotToday = new("VanguardNotToday"),
        ByTheBook = new("VanguardByTheBook"),
        PardonMe = new("VanguardPardonMe"),
        DoorToDoor = new("VanguardDoorToDoor"),
        KneelPlease = new("VanguardKneelPlease"),
        CourtesyCall = new("VanguardCourtesyCall"),
        Riposte = new("VanguardRiposte"),
        LastStand = new("VanguardLastStand"),
        PlanB = new("VanguardPlanB"),
        Feast = new("VanguardFeast"),
        Accolade = new("VanguardAccolade"),
        Oath = new("VanguardOath");

    /// <summary>
    /// Neighbouring branches share skills: KneelPlease and CourtesyCall both open LastStand, which
    /// leads on to Feast and Accolade. When a skill is moved, every row that opens it has to be
    /// looked at, to keep it one column behind them.
    /// </summary>
    internal static readonly SkillTree Tree = new(Heroes.Vanguard)
    {
        { NotToday, 350, [], ByTheBook, PardonMe, DoorToDoor },

        { ByTheBook, 480, [Tap(Attack, 4)], KneelPlease },
        { PardonMe, 560, [Tap(Power)], KneelPlease, CourtesyCall },
        { DoorToDoor, 600, [Tap(Gadget)], CourtesyCall },

        { KneelPlease, 850, [Hold(Power)], Riposte, LastStand },
        { CourtesyCall, 900, [Hold(Gadget)], LastStand, PlanB },

        { Riposte, 1300, [], Feast },
        { LastStand, 1700, [Tap(Ultimate)], Feast, Accolade },
        { PlanB, 1500, [Hold(Gadget)], Accolade },

        { Feast, 2400, [], Oath },
        { Accolade, 3000, [Hold(Ultimate)], Oath },

        { Oath, 4400, [] },
    };
}
