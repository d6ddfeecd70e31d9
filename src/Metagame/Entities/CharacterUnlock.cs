namespace Arena.Common.Metagame.Entities;

/// <summary>
/// The order in which heroes are unlocked, and what the next one takes. Heroes on trial don't count as held, and one whom the
/// configuration hides for now keeps his place until he is back.
/// </summary>
public sealed class CharacterUnlock(
    CharacterUnlockState state, IEnumerable<CharacterId> currentCharacterIds, ICharacterConfiguration characterConfiguration)
{
    private readonly CharacterUnlockSequenceState _sequence = AssertUtils.NotNull(state).UnlockSequence;
    private readonly CharacterId[] _currentCharacterIds = [.. AssertUtils.NotNull(currentCharacterIds)];
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);

    public string? UnlockSequenceId => _sequence.Id;
    public CharacterId? NextCharacter => GetNextCharacter(_currentCharacterIds);
    public bool HasNextCharacter => NextCharacter is not null;

    public CharacterId? GetNextCharacter(IEnumerable<CharacterId> currentCharacterIds) =>
        _sequence.Sequence.Find(item =>
            !currentCharacterIds.Contains(item.CharacterId) && _characterConfiguration.IsExists(item.CharacterId))?.CharacterId;

    public bool IsToBeHired(CharacterId characterId) =>
        !_currentCharacterIds.Contains(characterId) && _sequence.Sequence.Exists(item => item.CharacterId == characterId);

    public CharacterParts? GetCharacterPartsRequired() =>
        NextCharacter is { } next ? GetCharacterPartsRequired(next) : null;

    public CharacterParts GetCharacterPartsRequired(CharacterId unlockCharacterId) =>
        new(unlockCharacterId, GetCharacterUnlockSequenceItemState(unlockCharacterId).CharacterPartsRequired);

    /// <summary>-1 when every hero is unlocked.</summary>
    public int GetCampaignLevelRequired() => NextCharacter is { } next ? GetCampaignLevelRequired(next) : -1;

    public int GetCampaignLevelRequired(CharacterId unlockCharacterId) =>
        GetCharacterUnlockSequenceItemState(unlockCharacterId).CampaignLevelRequired;

    /// <summary>What completing this level earns towards the next hero; nothing when every hero is unlocked.</summary>
    public CharacterParts? GetCampaignReward(int campaignLevel, float multiplier) =>
        NextCharacter is { } next ? GetCampaignReward(campaignLevel, next, multiplier) : null;

    public CharacterParts GetCampaignReward(int campaignLevel, CharacterId unlockCharacterId, float multiplier)
    {
        var item = _sequence.Sequence.Find(item =>
            item.CampaignLevelRequired <= campaignLevel && item.CharacterId == unlockCharacterId);
        var amount = MathF.Round((item?.CharacterPartsLevelReward ?? 0) * multiplier, MidpointRounding.ToEven);
        return new(unlockCharacterId, (int)amount);
    }

    public CharacterUnlockSequenceItemState GetCharacterUnlockSequenceItemState(CharacterId characterId) =>
        _sequence.Sequence.SingleOrDefault(item => item.CharacterId == characterId)
        ?? throw new InvalidOperationException(
            $"Can't find {nameof(CharacterUnlockSequenceItemState)} for character id {characterId}");
}
