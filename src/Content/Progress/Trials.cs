namespace Arena.Content.Progress;

/// <summary>Skills that are lent for one level, to make the player want them.</summary>
internal static class Trials
{
    // For each level one skill of every hero who may be there by then.
    private static readonly (int Level, SkillId[] Skills)[] Levels =
    [
        (3, [YoYo.Id]),
        (6, [Catastrophe.Id, PartyPopper.Id]),
        (9, [Clothesline.Id, StandingOvation.Id]),
        (13, [ReturnToSender.Id, Marionette.Id]),
        (17, [KneeToMeetYou.Id, CurtainCall.Id, PardonMe.Id]),
        (22, [Chandelier.Id, LaughingGas.Id, LastStand.Id]),
        (27, [ReturnToSender.Id, StandingOvation.Id, PlanB.Id]),
        (32, [KneeToMeetYou.Id, CurtainCall.Id, Accolade.Id, LiftOutOfOrder.Id]),
        (38, [Marionette.Id, LastStand.Id, DemolitionDay.Id]),
        (44, [CurtainCall.Id, Accolade.Id, HammerThrow.Id]),
        (49, [PlanB.Id, Paperwork.Id, ScatteredRockets.Id]),
        (55, [Accolade.Id, DemolitionDay.Id, Supernova.Id]),
        (62, [LastStand.Id, Paperwork.Id, Reentry.Id]),
        (69, [HammerThrow.Id, ScatteredRockets.Id]),
        (77, [Paperwork.Id, ShootingStar.Id]),
    ];

    public static TrySkillSetConfig Create() =>
        [.. Levels.SelectMany(entry => entry.Skills.Select(skill => new TrySkillConfig { CampaignLevel = entry.Level, SkillId = skill }))];
}
