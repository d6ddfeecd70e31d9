namespace Arena.Game.AfterLevel;

/// <summary>The selected hero has a skill left to buy.</summary>
public sealed class BuySkillsMetaCondition(ICharacterService characters, ISkillConfiguration skillConfiguration, ISkillService skills)
    : IShowMetaCondition
{
    public bool TryShow(int level) =>
        characters.GetSelected() is { } hero && skillConfiguration.GetAllSkills(hero.Id).Any(skill => !skills.IsObtained(hero.Id, skill));
}
