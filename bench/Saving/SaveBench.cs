/*
 * Times how long Json.NET takes to write a large made-up GameState to a string and to read it
 * back. Run builds the state once, writes it once to get the text for reading, and hands both
 * directions to MeasureMedian. All runs share one serializer, so what it learns about the types
 * isn't paid for each time.
 */
using System.Diagnostics;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Serialization;
using Arena.Common.Metagame.State;
using Newtonsoft.Json;

namespace Arena.Bench.Saving;

/// <summary>Turning the saved game of a player who has everything into text and back.</summary>
public static class SaveBench
{
    /// <summary>
    /// Runs is odd, so the sorted times have a true middle: index 150 of 301, with 150 on either
    /// side.
    /// </summary>
    private const int Heroes = 6, SkillsPerHero = 20, Levels = 500, Runs = 301;

    public static void Run()
    {
        var serializer = JsonSerializer.Create(new DefaultSerializerSettings());
        var state = CreateLongGame();
        // Besides giving Read its input, this untimed write warms up the serializer before the
        // first measurement.
        var text = Write(serializer, state);

        Figure.Print("save.write", MeasureMedian(() => Write(serializer, state)), "ms", 3);
        Figure.Print("save.read", MeasureMedian(() => Read(serializer, text)), "ms", 5);
    }

    /// <summary>
    /// Initialisers without new, such as Inventory, fill objects that GameState has already made.
    /// Ids have to agree between the parts: Hero1 exists because Names counts from 1, and Offers
    /// and AcceptLog ask for the same 50 names. Six heroes with 20 skills make 120 skill states.
    /// </summary>
    private static GameState CreateLongGame() => new()
    {
        DeviceId = Guid.Empty.ToString(),
        ClientVersion = "1.0.0",
        Inventory =
        {
            Cash = new(1_000_000),
            Chests = [.. Names("Chest", 10).Select(name => new ChestSet(new(name), 3))],
            CharacterParts = [.. Names("Hero", Heroes).Select(name => new CharacterParts(new(name), 40))],
        },
        CampaignProgress = { CurrentLevel = Levels, LastCompletedLevelLoot = [new ResourceContent(new Cash(500))] },
        CharacterSet =
        {
            SelectedCharacter = new("Hero1"),
            Characters = [.. Names("Hero", Heroes).Select(hero => new CharacterState
            {
                Id = new(hero),
                Level = new(30),
                Skills = [.. Names(hero + "Skill", SkillsPerHero).Select(skill => new SkillState { Id = new(skill), Level = new(5) })],
            })],
        },
        OfferSet =
        {
            // One offer for each tenth level, all of them bought.
            Offers = [.. Names("Offer", Levels / 10)
                .Select(name => new OfferState { Id = new(name), Timer = { StartTime = DateTime.UtcNow } })],
            AcceptLog = Names("Offer", Levels / 10).ToDictionary(
                name => new OfferId(name), _ => new OfferSetState.LogEntry { Count = 1, LastTimestamp = DateTime.UtcNow }),
        },
        TutorialProgress = { CompletedSequences = [.. Names("Tutorial", 20)] },
        InternalStats = { Data = Names("Counter", 20).ToDictionary(name => name, _ => Levels) },
    };

    private static IEnumerable<string> Names(string prefix, int count) =>
        Enumerable.Range(1, count).Select(number => prefix + number);

    private static string Write(JsonSerializer serializer, GameState state)
    {
        using var writer = new StringWriter();
        serializer.Serialize(writer, state);
        return writer.ToString();
    }

    private static GameState? Read(JsonSerializer serializer, string text)
    {
        using var reader = new JsonTextReader(new StringReader(text));
        return serializer.Deserialize<GameState>(reader);
    }

    /// <summary>
    /// The median keeps a few slow runs, such as the first or one with a garbage collection, out of
    /// the figure.
    /// </summary>
    private static double MeasureMedian(Func<object?> action)
    {
        var times = new double[Runs];
        for (var i = 0; i < Runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[Runs / 2];
    }
}
