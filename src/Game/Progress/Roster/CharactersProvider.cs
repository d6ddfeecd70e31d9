/*
 * Serves the heroes as progress infos and passes a selection on to the character service. The full
 * list is built on first use and kept; GetInfo searches it, and SelectedCharacter goes through
 * GetInfo, so both hand out the same objects.
 */
using Arena.Common.Metagame.Entities;
using Arena.Game.Levels;

namespace Arena.Game.Progress.Roster;

public sealed class CharactersProvider(
    ICharacterProvider characterProvider, ICharacterService characterService, IUnitsDatabase unitsDatabase) : ICharactersProvider
{
    private IReadOnlyList<ICharacterProgressInfo>? _allCharacters;

    public event Action<ICharacterProgressInfo>? CharacterSelected;

    public ICharacterProgressInfo? SelectedCharacter => characterService.GetSelected() is { } selected ? GetInfo(selected.Id) : null;
    public IReadOnlyList<ICharacterProgressInfo> AllCharacters => _allCharacters ??= ToInfos(characterProvider.GetAll());
    /// <summary>
    /// Built anew at each reading because heroes join it; its infos are other objects than those of
    /// AllCharacters, so compare them by Id.
    /// </summary>
    public IReadOnlyList<ICharacterProgressInfo> ObtainedCharacters => ToInfos(characterProvider.GetObtained());

    public ICharacterProgressInfo? GetInfo(CharacterId characterId) => AllCharacters.FirstOrDefault(info => info.Id == characterId);

    public bool TrySelectCharacter(CharacterId characterId)
    {
        // A refusal changes nothing and raises no event.
        if (!characterService.CanSelect(characterId)) return false;
        characterService.Select(characterId);
        if (SelectedCharacter is { } selected) CharacterSelected?.Invoke(selected);
        return true;
    }

    private ICharacterProgressInfo[] ToInfos(IEnumerable<Character> characters) =>
        [.. characters.Select(character => new CharacterProgressInfo(character, unitsDatabase.Find(character.Id), characterProvider))];
}
