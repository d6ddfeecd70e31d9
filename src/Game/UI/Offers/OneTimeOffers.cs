namespace Arena.Game.UI.Offers;

/// <summary>The skills that are sold once, each after its own level.</summary>
public sealed class OneTimeOffers(ICampaignConfiguration campaignConfiguration, OfferedSkills skills)
{
    /// <summary>Null also when the skill would be of no use.</summary>
    public OfferId? FindAfter(int campaignLevel) =>
        campaignConfiguration.GetOneTimeOffers(campaignLevel) is [var offer, ..] && skills.FindNew(offer) is not null ? offer : null;
}
