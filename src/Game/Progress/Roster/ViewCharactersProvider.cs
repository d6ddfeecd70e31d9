namespace Arena.Game.Progress.Roster;

/// <summary>The heroes as the screens show them: there a hero can be looked at who can't be played.</summary>
public interface IViewCharactersProvider : ICharactersProvider;

public sealed class ViewCharactersProvider(ICharactersProvider charactersProvider) : IViewCharactersProvider
{
    private ICharacterProgressInfo? _shown;

    public event Action<ICharacterProgressInfo>? CharacterSelected;

    public ICharacterProgressInfo? SelectedCharacter => _shown ?? charactersProvider.SelectedCharacter;

    /// <summary>Only the heroes who are there.</summary>
    public IReadOnlyList<ICharacterProgressInfo> AllCharacters => ObtainedCharacters;

    public IReadOnlyList<ICharacterProgressInfo> ObtainedCharacters => charactersProvider.ObtainedCharacters;
    public ICharacterProgressInfo? GetInfo(CharacterId characterId) => charactersProvider.GetInfo(characterId);

    /// <summary>False only for a hero that nobody knows. One who is not there is shown, but the player's choice stays.</summary>
    public bool TrySelectCharacter(CharacterId characterId)
    {
        charactersProvider.TrySelectCharacter(characterId);
        _shown = GetInfo(characterId);
        if (SelectedCharacter is { } selected) CharacterSelected?.Invoke(selected);
        return _shown is not null;
    }
}
