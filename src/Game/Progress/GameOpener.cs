/*
 * Chooses at start between the stored game and a new one. A stored game is read, repaired,
 * migrated and stamped with the running version, and then its temporary heroes and skills are
 * removed. One that can't be read, or that holds no hero, is copied aside before a new game is
 * created.
 */
using System.Runtime.Serialization;
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.State;

namespace Arena.Game.Progress;

/// <summary>Opens the player's game at start: the saved one, brought up to date, or a new one.</summary>
public sealed class GameOpener(
    IGameService gameService,
    GameStateStorage gameStateStorage,
    ImpossibleValuesRepair repair,
    IDataSerializer serializer,
    GameStateMigration migration,
    ISkillService skills,
    ICharacterService characters,
    IChestService chests,
    IDeviceSettingsProvider deviceSettings,
    ApplicationVersion version,
    ILogger logger)
{
    public void Open()
    {
        if (LoadGame() is not { } state)
        {
            CreateGame();
            return;
        }

        // Has to come before the next line: the migration judges the age of the save by the
        // ClientVersion that is overwritten there.
        migration.Migrate(state);
        state.ClientVersion = version.Text;

        // A trial is for one level, and the one that was left with the program is over. Each of these calls saves.
        skills.RemoveAllTemporary();
        characters.RemoveAllTemporary();
        chests.ConsumeAllDropItems(StartPack.HiddenPart);
    }

    private GameState? LoadGame()
    {
        if (!gameService.IsGameCreated()) return null;
        if (Read() is { } state && Repair(state)) return state;
        // Copies the stored text and not the object, so changes that a refused repair has already
        // made are not in the copy.
        gameStateStorage.KeepAside();
        logger.Error("The saved game can't be read. It is kept aside, and a new game begins.");
        return null;
    }

    /// <summary>
    /// Only a SerializationException means an unreadable game; other errors reach the caller of
    /// Open.
    /// </summary>
    private GameState? Read()
    {
        try
        {
            return gameStateStorage.Get();
        }
        catch (SerializationException)
        {
            return null;
        }
    }

    /// <summary>
    /// The state is changed in place. It is serialized before and after only to find out whether
    /// the warning is due.
    /// </summary>
    private bool Repair(GameState state)
    {
        var before = serializer.Serialize(state);
        if (!repair.TryRepair(state)) return false;
        if (serializer.Serialize(state) != before) logger.Warning("The saved game held impossible values, which were corrected.");
        return true;
    }

    private void CreateGame() => gameService.CreateGame(new()
    {
        DeviceId = deviceSettings.GetDeviceId(),
        ApplicationStore = deviceSettings.GetApplicationStore(),
        Country = deviceSettings.GetDeviceLocaleCountryCode(),
        Nickname = "Player",
        ABTestGroup = "default",
        ClientVersion = version.Text,
    });
}
