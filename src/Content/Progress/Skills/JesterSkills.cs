/*
 * Holds the ids of Jester's skills and the tree that sells them from 200 for the root up to 3600
 * for the last. Tree is filled through SkillTree.Add, one call a row, and takes its ids from the
 * fields above it.
 */
using static Arena.Content.Progress.Skills.SkillButtons;

namespace Arena.Content.Progress.Skills;

/// <summary>A circus runaway: he throws people up, keeps them there and asks for applause.</summary>
public static class JesterSkills
{
    /// <summary>
    /// SkillTree builds the icon, preview and video ids out of these ids, so a changed text here
    /// asks for other pictures and another clip too.
    /// </summary>
    public static readonly SkillId
        UpYouGo = new("JesterUpYouGo"),
        JugglingAct = new("JesterJugglingAct"),
        BananaPeel = new("JesterBananaPeel"),
        Encore = new("JesterEncore"),
        PartyPopper = new("JesterPartyPopper"),
        LaughingGas = new("JesterLaughingGas"),
        Drumroll = new("JesterDrumroll"),
        StandingOvation = new("JesterStandingOvation"),
        Marionette = new("JesterMarionette"),
        Punchline = new("JesterPunchline"),
        CurtainCall = new("JesterCurtainCall"),
        LastLaugh = new("JesterLastLaugh");

    /// <summary>
    /// A row reads: skill, price, buttons, then the skills it opens. JugglingAct costs 280, is
    /// three taps of Power, and opens Encore and PartyPopper. LastLaugh opens nothing and so ends
    /// the tree.
    /// </summary>
    internal static readonly SkillTree Tree = new(Heroes.Jester)
    {
        { UpYouGo, 200, [Tap(Power)], JugglingAct, BananaPeel },

        { JugglingAct, 280, [Tap(Power, 3)], Encore, PartyPopper },
        { BananaPeel, 250, [Tap(Evade)], PartyPopper, LaughingGas },

        { Encore, 420, [Tap(Attack, 4)], Drumroll },
        { PartyPopper, 500, [Tap(Gadget)], StandingOvation },
        { LaughingGas, 480, [Hold(Gadget)], Marionette },

        { Drumroll, 850, [], Punchline },
        { StandingOvation, 1100, [Tap(Ultimate)], Punchline, CurtainCall },
        { Marionette, 900, [Hold(Gadget)], CurtainCall },

        { Punchline, 1500, [], LastLaugh },
        { CurtainCall, 2000, [Hold(Ultimate)], LastLaugh },

        { LastLaugh, 3600, [] },
    };
}
