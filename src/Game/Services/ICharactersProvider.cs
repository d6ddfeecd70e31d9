/*
 * Gives access to the heroes with their progress and lets a caller ask for another selection.
 * Levels are reactive, so a view can follow them without asking again. Both SelectedCharacter and
 * GetInfo may yield null.
 */
namespace Arena.Game.Services;

/// <summary>The roster of heroes, for the battle and the windows.</summary>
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
