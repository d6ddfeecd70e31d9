namespace Arena.Game.UI.Mediators;

/// <summary>The skills that a level lends for an advertisement.</summary>
public sealed class TrialSkills(
    ICampaignConfiguration campaignConfiguration, ISkillConfiguration skillConfiguration, ICharacterService characterService,
    ISkillService skillService)
{
    /// <summary>The level's first skill that belongs to the selected hero and that he lacks; null when there is none.</summary>
    public SkillId? FindFirst(int campaignLevel)
    {
        var hero = characterService.GetSelected()!.Id;
        foreach (var skill in campaignConfiguration.GetSkillsForTrying(campaignLevel))
            if (skillConfiguration.GetCharacter(skill) == hero && !skillService.IsObtained(hero, skill))
                return skill;
        return null;
    }
}
