/*
 * Selects, levels up, buys and unlocks heroes, and ends their trials. The Can methods only read
 * the state, while the commands work on the game handed to them by Change and are saved once at
 * its end. Level-ups, purchases and unlocks all pass through Upgrade, which announces the hero
 * after the save. Obtain and UnlockNext share Buy and differ in the price they hand it.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class CharacterService(
    IGameStateStorage gameStateStorage,
    ICharacterFactory characterFactory,
    IPriceModel priceModel,
    ICharacterConfiguration characterConfiguration,
    ISkillConfiguration skillConfiguration,
    ICharacterSignalObserver characterSignalObserver) : ICharacterService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICharacterFactory _characterFactory = AssertUtils.NotNull(characterFactory);
    private readonly IPriceModel _priceModel = AssertUtils.NotNull(priceModel);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);
    private readonly ICharacterSignalObserver _characterSignalObserver = AssertUtils.NotNull(characterSignalObserver);

    public bool CanSelect(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return GetCharacters(_gameStateStorage.Get()).CanSelectCharacter(characterId);
    }

    public void Select(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        _gameStateStorage.Change(game => GetCharacters(game.State).SelectCharacter(characterId));
    }

    public Character? GetSelected() => GetCharacters(_gameStateStorage.Get()).SelectedCharacter;

    public bool CanLevelUp(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        var character = GetCharacters(_gameStateStorage.Get()).FindCharacter(characterId);
        // An unknown hero gives false instead of an exception. The hero's own condition is tested
        // before the inventory is looked at.
        return character is not null && character.CanLevelUp() && CanPay(character.LevelUpPrice);
    }

    public void LevelUp(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        Upgrade(game =>
        {
            var character = GetCharacters(game.State).FindCharacter(characterId)
                ?? throw new InvalidOperationException($"The character with id {characterId} is not found");
            // Pay before levelling up: the price is read from the hero, and after LevelUp it would
            // be read at the new level.
            _priceModel.PayPrice(game.Inventory, character.LevelUpPrice);
            character.LevelUp();
            return character;
        });
    }

    public bool CanObtain(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        // A hero already in the set cannot be bought again. For others the price is the level-up
        // price of the hero the factory makes.
        return !GetCharacters(_gameStateStorage.Get()).HasCharacter(characterId)
            && CanPay(_characterFactory.CreateNotObtained(characterId).LevelUpPrice);
    }

    public void Obtain(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        Upgrade(game =>
        {
            // Checked before payment, so a repeated purchase throws with the inventory untouched.
            if (GetCharacters(game.State).HasCharacter(characterId))
                throw new InvalidOperationException($"The character with id {characterId} is already exists");
            var character = _characterFactory.CreateNotObtained(characterId);
            // The price is read here, before Buy raises the level, so it is that of the hero as
            // the factory made it.
            return Buy(game, character, character.LevelUpPrice);
        });
    }

    /// <summary>
    /// No required parts means that no hero is left to unlock, and the answer is false without
    /// asking for a price.
    /// </summary>
    public bool CanUnlockNext() =>
        CharacterUnlockProvider.Of(_gameStateStorage.Get(), _characterConfiguration).GetCharacterPartsRequired() is { } parts
        && CanPay(new ResourcePrice([parts]));

    public void UnlockNext() => Upgrade(game =>
    {
        // The same question as in CanUnlockNext, but asked of the state being changed. The parts
        // name both the hero and the price.
        var parts = CharacterUnlockProvider.Of(game.State, _characterConfiguration).GetCharacterPartsRequired()
            ?? throw new InvalidOperationException("No characters for unlock");
        return Buy(game, _characterFactory.CreateNotObtained(parts.CharacterId), new ResourcePrice([parts]));
    });

    public void RemoveAllTemporary() => _gameStateStorage.Change(game =>
    {
        var characters = GetCharacters(game.State);
        foreach (var character in characters.TemporaryCharacters)
        {
            // Each trial hero leaves the saved set and then the factory; a single save follows the
            // whole loop.
            characters.RemoveTemporaryCharacter(character.Id);
            _characterFactory.Remove(character.Id);
        }
    });

    /// <summary>
    /// The signal goes out only after Change has saved, so observers meet the stored state. A
    /// command that throws fires nothing.
    /// </summary>
    private void Upgrade(Func<Game, Character> command)
    {
        var character = _gameStateStorage.Change(command);
        _characterSignalObserver.Fire(new CharacterUpgradedSignal(character.Id, character.Level.Value));
    }

    private Character Buy(Game game, Character character, IPrice price)
    {
        _priceModel.PayPrice(game.Inventory, price);
        // A hero that is on trial has its first level already.
        if (!character.IsObtained) character.LevelUp();
        // Added only once it is paid for and has its level, so the set receives a finished hero.
        GetCharacters(game.State).AddCharacter(character);
        return character;
    }

    private bool CanPay(IPrice price) => _priceModel.CanPayPrice(_gameStateStorage.GetInventory(), price);

    /// <summary>
    /// Commands must pass game.State here, so that the changes land in the object that Change
    /// saves.
    /// </summary>
    private CharacterSet GetCharacters(GameState state) =>
        new(state.CharacterSet, _characterConfiguration, _skillConfiguration);
}
