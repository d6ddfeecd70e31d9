namespace Arena.Common.Metagame.State;

public sealed class CharacterUnlockState
{
    public CharacterUnlockSequenceState UnlockSequence { get; set; } = new();
}

/// <summary>The player's own copy of the configured order, so that a later change of it moves no goal posts.</summary>
public sealed class CharacterUnlockSequenceState
{
    public string? Id { get; set; }
    public List<CharacterUnlockSequenceItemState> Sequence { get; set; } = [];
}

public sealed class CharacterUnlockSequenceItemState
{
    public required CharacterId CharacterId { get; set; }

    /// <summary>From this campaign level on, completed levels earn parts of the hero.</summary>
    public int CampaignLevelRequired { get; set; }

    public int CharacterPartsRequired { get; set; }
    public int CharacterPartsLevelReward { get; set; }
}
