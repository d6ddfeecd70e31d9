/*
 * Reads and changes the hero lists and the selection kept in CharacterSetState. It holds no
 * copies: each read wraps the stored CharacterState in a new Character, so a level gained through
 * that wrapper lands in the state. FindState is the lookup behind the queries and the changes, and
 * it tries the permanent list before the trial one. Adding and removing heroes also keep the
 * selection on a hero who is held.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>The heroes that the player holds, for good or on trial, and which of them is selected.</summary>
public sealed class CharacterSet(
    CharacterSetState state, ICharacterConfiguration characterConfiguration, ISkillConfiguration skillConfiguration)
{
    private readonly CharacterSetState _state = AssertUtils.NotNull(state);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);

    /// <summary>The heroes held for good, then those on trial. Records of heroes whom the configuration lacks stay unseen.</summary>
    public IReadOnlyList<Character> Characters =>
        [.. _state.Characters.Concat(_state.TemporaryCharacters).Where(IsKnown).Select(ToCharacter)];

    public IReadOnlyList<Character> TemporaryCharacters => [.. _state.TemporaryCharacters.Select(ToCharacter)];
    public Character? SelectedCharacter => FindCharacter(_state.SelectedCharacter);

    /// <summary>
    /// Goes by the stored state alone, without the configuration filter that Characters applies.
    /// </summary>
    public Character? FindCharacter(CharacterId? characterId) =>
        FindState(characterId) is { } character ? ToCharacter(character) : null;

    public bool HasCharacter(CharacterId? characterId) => FindState(characterId) is not null;
    public bool CanSelectCharacter(CharacterId characterId) => HasCharacter(characterId);

    public void SelectCharacter(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        if (!CanSelectCharacter(characterId))
            throw new InvalidOperationException($"The character with id {characterId} can't be selected now");
        if (_state.SelectedCharacter == characterId) return;

        // Going from A to B records A as the previous hero. If A has just been removed, he can't
        // serve as a fallback, so B fills both fields.
        _state.PreviousSelectedCharacter =
            HasCharacter(_state.SelectedCharacter) ? _state.SelectedCharacter : characterId;
        _state.SelectedCharacter = characterId;
    }

    /// <summary>A hero that is already held keeps the larger level; one on trial is kept for good from now on.</summary>
    public void AddCharacter(Character character)
    {
        AssertUtils.NotNull(character);
        // A record already in the set wins over the one passed in. Without one, the passed state
        // itself joins the list, and the set shares it with the caller's Character.
        var held = FindState(character.Id) ?? character.State;
        held.Level.RaiseTo(character.Level.Value);
        // Levels are evened out in both directions: held at 5 and passed at 3, both end at 5.
        character.State.Level.RaiseTo(held.Level.Value);
        if (_state.Characters.Contains(held)) return;

        // A hero on trial moves over with the same state object, so the skills recorded in it come
        // along. For a newcomer there is nothing to remove.
        _state.TemporaryCharacters.Remove(held);
        _state.Characters.Add(held);
        // Only the first permanent hero is selected automatically. Trial heroes are not counted,
        // so he takes the selection even from one of them.
        if (_state.Characters.Count > 1) return;
        _state.SelectedCharacter = held.Id;
        _state.PreviousSelectedCharacter = held.Id;
    }

    public void AddTemporaryCharacter(Character character)
    {
        AssertUtils.NotNull(character);
        // For a hero already held in either list this does nothing, not even raise the level.
        if (!HasCharacter(character.Id)) _state.TemporaryCharacters.Add(character.State);
    }

    /// <summary>When the selected hero goes, the one selected before takes its place.</summary>
    public void RemoveTemporaryCharacter(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        _state.TemporaryCharacters.RemoveAll(character => character.Id == characterId);
        // The selection stays when it points to another hero, or when the same hero is also held
        // for good.
        if (HasCharacter(_state.SelectedCharacter)) return;
        // If the previous hero is gone too, the first permanent one steps in. First throws on an
        // empty list, so this path needs at least one permanent hero.
        SelectCharacter(HasCharacter(_state.PreviousSelectedCharacter)
            ? _state.PreviousSelectedCharacter!
            : _state.Characters.First().Id);
    }

    private CharacterState? FindState(CharacterId? characterId) =>
        _state.Characters.Find(character => character.Id == characterId)
        ?? _state.TemporaryCharacters.Find(character => character.Id == characterId);

    private bool IsKnown(CharacterState character) => _characterConfiguration.IsExists(character.Id);

    /// <summary>
    /// The trial flag is worked out here and fixed in the wrapper; a Character fetched before
    /// AddCharacter made the hero permanent still says he is on trial.
    /// </summary>
    private Character ToCharacter(CharacterState character) =>
        new(character, _characterConfiguration, _skillConfiguration)
        {
            IsOnTrial = _state.TemporaryCharacters.Contains(character),
        };
}
