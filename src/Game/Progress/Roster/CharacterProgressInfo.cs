using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Utils;

namespace Arena.Game.Progress.Roster;

/// <summary>
/// Asks for the hero anew each time: after a trial he is another object than before, and this one lives as long as the game.
/// </summary>
public sealed class CharacterProgressInfo(Character character, UnitPreset? unitPreset, ICharacterProvider characterProvider)
    : ICharacterProgressInfo
{
    public CharacterId Id { get; } = AssertUtils.NotNull(character).Id;
    public UnitPreset Preset { get; } = AssertUtils.NotNull(unitPreset);
    public bool IsObtained => Character.IsObtained;
    public IReadOnlyReactiveProperty<int> CurrentLevel => Character.Level;

    private Character Character => characterProvider.Get(Id);
}
