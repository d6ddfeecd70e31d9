namespace Arena.Game.Services;

/// <summary>The heroes, as those see them who fight with them and show them.</summary>
public interface ICharactersProvider
{
    event Action<ICharacterProgressInfo>? CharacterSelected;

    ICharacterProgressInfo? SelectedCharacter { get; }
    IReadOnlyList<ICharacterProgressInfo> AllCharacters { get; }
    IReadOnlyList<ICharacterProgressInfo> ObtainedCharacters { get; }
    ICharacterProgressInfo? GetInfo(CharacterId characterId);
    bool TrySelectCharacter(CharacterId characterId);
}

public interface ICharacterProgressInfo
{
    UnitPreset Preset { get; }
    CharacterId Id { get; }
    bool IsObtained { get; }
    IReadOnlyReactiveProperty<int> CurrentLevel { get; }
}
