namespace Arena.Game.UI.Offers;

/// <summary>What an offer can still teach.</summary>
public sealed class OfferedSkills(ISkillConfiguration skillConfiguration, ICharacterProvider characterProvider, StoreOffers store)
{
    /// <summary>Null also when the skill is owned already, or when its hero is not, who would be needed to learn it.</summary>
    public SkillId? FindNew(OfferId offerId) =>
        store.ContentOf<SkillContent>(offerId).FirstOrDefault()?.SkillId is { } skill && IsMissing(skill) ? skill : null;

    private bool IsMissing(SkillId skill)
    {
        var owner = skillConfiguration.GetCharacter(skill);
        return characterProvider.GetObtained().Any(hero => hero.Id == owner && !hero.IsOnTrial && !hero.HasSkill(skill));
    }
}
