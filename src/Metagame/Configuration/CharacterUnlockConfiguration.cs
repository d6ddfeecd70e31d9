namespace Arena.Common.Metagame.Configuration;

public sealed class CharacterUnlockConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), ICharacterUnlockConfiguration
{
    public CharacterUnlockSequenceState GetUnlockSequence()
    {
        var sequence = Config.CharacterUnlockSequence;
        return new()
        {
            Id = sequence.Id,
            Sequence = sequence.Sequence.ConvertAll(item => new CharacterUnlockSequenceItemState
            {
                CharacterId = item.CharacterId,
                CampaignLevelRequired = item.CampaignLevelRequired,
                CharacterPartsRequired = item.CharacterPartsRequired,
                CharacterPartsLevelReward = item.CharacterPartsLevelReward,
            }),
        };
    }
}
