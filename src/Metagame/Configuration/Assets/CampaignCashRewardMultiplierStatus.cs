namespace Arena.Common.Metagame.Configuration.Assets;

/// <summary>When the skills reward screen offers to multiply the level's cash reward.</summary>
public enum CampaignCashRewardMultiplierStatus
{
    /// <summary>Only while it was not multiplied yet.</summary>
    Default = 0,
    AlwaysDisabled = 1,
    AlwaysEnabled = 2,
}
