namespace Arena.Game.UI.Offers;

/// <summary>The skills that are sold once, each after its own level.</summary>
public sealed class OneTimeOffers(
    ICampaignConfiguration campaignConfiguration, ISkillConfiguration skillConfiguration, ICharacterProvider characterProvider,
    StoreOffers store)
{
    /// <summary>Null also when the skill is owned already, or when its hero is not, who would be needed to learn it.</summary>
    public OfferId? FindAfter(int campaignLevel) =>
        campaignConfiguration.GetOneTimeOffers(campaignLevel) is [var offer, ..]
        && SkillOf(offer) is { } skill && IsMissing(skill)
            ? offer
            : null;

    public SkillId? SkillOf(OfferId offerId) => store.ContentOf<SkillContent>(offerId).FirstOrDefault()?.SkillId;

    private bool IsMissing(SkillId skill)
    {
        var owner = skillConfiguration.GetCharacter(skill);
        return characterProvider.GetObtained().Any(hero => hero.Id == owner && !hero.IsOnTrial && !hero.HasSkill(skill));
    }
}
