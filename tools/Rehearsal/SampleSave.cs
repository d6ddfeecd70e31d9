using Arena.Common.Metagame.Services;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Foundation.Storage;
using Arena.Game.Levels;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Arena.Rehearsal;

/// <summary>The saved game of a player at level 24 with three heroes, and the real start on whatever became of it.</summary>
public static class SampleSave
{
    public const int Level = 24;

    private const int MostFrames = 90 * 60;

    // What opening an unreadable game has to say.
    private static readonly string[] ExpectedErrors = ["The saved game can't be read", "An error has occurred while deserializing"];

    public static void WriteTo(IPreferenceStore preferences)
    {
        var game = NewGame(preferences, new());
        game.Open(Level, LynxHero.Id, allSkills: true);
        game.SkipTo(Level, JesterHero.Id);
        game.SkipTo(Level, VanguardHero.Id);
        game.Container.Resolve<IStarterPackOfferService>().TryActivate();
        game.Container.Resolve<IDailyRewardsService>().Refresh();
    }

    /// <summary>Changes the saved game's JSON inside its encrypted entry.</summary>
    public static void Edit(IPreferenceStore preferences, Action<JObject> edit)
    {
        var encrypted = new EncryptedPreferences(preferences, new(new()), new MemoryLogger());
        var key = "GameState_" + encrypted.GetText("DeviceId");
        using var reader = new JsonTextReader(new StringReader(encrypted.GetText(key))) { DateParseHandling = DateParseHandling.None };
        var state = JObject.Load(reader);
        edit(state);
        encrypted.SetText(key, state.ToString(Formatting.None));
    }

    /// <summary>Boots, wins a level, takes no reward and goes on to the next lobby.</summary>
    public static SaveOutcome Play(IPreferenceStore preferences)
    {
        var log = new MemoryLogger();
        var game = NewGame(preferences, log);
        var windows = new WindowSkipper(game);
        game.Start();
        var flow = game.Container.Resolve<GameStateMachine>();
        var wonLevel = 0;
        for (var frame = 0; frame < MostFrames; frame++)
        {
            if (wonLevel > 0 && flow.ActiveState is GamePreparedState) return Outcome(isStalled: false);
            if (wonLevel == 0 && flow.ActiveState is GameLoopState)
            {
                wonLevel = game.Container.Resolve<ICurrentLevelService>().LevelNumber;
                game.Container.Resolve<ICheatSignalObserver>().Fire(new CompleteCampaignLevelCheatSignal());
            }

            windows.Act();
            game.World.Loop.StepFrames(1);
        }

        return Outcome(isStalled: true);

        SaveOutcome Outcome(bool isStalled) =>
            new(wonLevel, isStalled, log.Errors.FirstOrDefault(error => !ExpectedErrors.Any(error.StartsWith)));
    }

    private static ArenaGame NewGame(IPreferenceStore preferences, MemoryLogger log) =>
        new(ArenaGame.CreateWorld(seed: 1, log), preferences, new GameSet(typeof(SampleSave).Assembly));
}

/// <param name="Error">The first one that should not have been logged.</param>
public sealed record SaveOutcome(int WonLevel, bool IsStalled, string? Error);
