using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface ICharacterService
{
    bool CanSelect(CharacterId characterId);
    void Select(CharacterId characterId);

    /// <summary>Null when the selected hero is not held.</summary>
    Character? GetSelected();

    bool CanLevelUp(CharacterId characterId);
    void LevelUp(CharacterId characterId);
    bool CanObtain(CharacterId characterId);
    void Obtain(CharacterId characterId);

    /// <summary>Whether the next hero of the unlock sequence can be paid for with its parts.</summary>
    bool CanUnlockNext();

    void UnlockNext();

    /// <summary>Ends all trials of heroes.</summary>
    void RemoveAllTemporary();
}

public interface ICharacterProvider
{
    /// <summary>A hero that is not held comes at level 0.</summary>
    Character Get(CharacterId characterId);

    /// <summary>Heroes held for good, then those on trial.</summary>
    IReadOnlyList<Character> GetObtained();

    IReadOnlyList<Character> GetAll();
}

public interface ICharacterUnlockProvider
{
    CharacterUnlock Get();
}
