namespace Arena.Content.Progress;

/// <summary>Skills that are lent for one level, to make the player want them.</summary>
internal static class Trials
{
    // For each level one skill of every hero who may be there by then.
    private static readonly (int Level, SkillId[] Skills)[] Levels =
    [
        (3, [LynxSkills.YoYo]),
        (6, [LynxSkills.Catastrophe, JesterSkills.PartyPopper]),
        (9, [LynxSkills.Clothesline, JesterSkills.StandingOvation]),
        (13, [LynxSkills.ReturnToSender, JesterSkills.Marionette]),
        (17, [LynxSkills.KneeToMeetYou, JesterSkills.CurtainCall, VanguardSkills.PardonMe]),
        (22, [LynxSkills.Chandelier, JesterSkills.LaughingGas, VanguardSkills.LastStand]),
        (27, [LynxSkills.ReturnToSender, JesterSkills.StandingOvation, VanguardSkills.PlanB]),
        (32, [LynxSkills.KneeToMeetYou, JesterSkills.CurtainCall, VanguardSkills.Accolade, TitanSkills.LiftOutOfOrder]),
        (38, [JesterSkills.Marionette, VanguardSkills.LastStand, TitanSkills.DemolitionDay]),
        (44, [JesterSkills.CurtainCall, VanguardSkills.Accolade, TitanSkills.HammerThrow]),
        (49, [VanguardSkills.PlanB, TitanSkills.Paperwork, CometSkills.ScatteredRockets]),
        (55, [VanguardSkills.Accolade, TitanSkills.DemolitionDay, CometSkills.Supernova]),
        (62, [VanguardSkills.LastStand, TitanSkills.Paperwork, CometSkills.Reentry]),
        (69, [TitanSkills.HammerThrow, CometSkills.ScatteredRockets]),
        (77, [TitanSkills.Paperwork, CometSkills.ShootingStar]),
    ];

    public static TrySkillSetConfig Create() =>
        [.. Levels.SelectMany(entry => entry.Skills.Select(skill => new TrySkillConfig { CampaignLevel = entry.Level, SkillId = skill }))];
}
