/*
 * Checks the visit counter, the development settings and the review request against a world whose
 * time the test controls. The wall clock moves only through Advance and frames pass only through
 * StepFrames, so gaps of days and later answers need no waiting. Persistence is checked by
 * building new service objects over the same MemoryStore.
 */
using Arena.Engine.Loop;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;
using Arena.Game.Services;
using Arena.Game.Services.Local;
using Arena.Game.Services.Review;

namespace Arena.Game.Tests.Services;

public class SmallServicesTests
{
    private readonly HandTurnedTime _wall = new();
    private readonly MemoryStore _preferences = new();
    private readonly World _world;

    public SmallServicesTests() => _world = new(new() { Logger = new MemoryLogger(), WallClock = _wall });

    /// <summary>
    /// Builds a new instance at each use, so whatever is read back has come from the store and not
    /// from memory.
    /// </summary>
    private EncryptedPreferences Encrypted => new(_preferences, new(new()), _world.Logger);

    [Fact]
    public void Days_are_gaps_of_24_hours_between_runs()
    {
        (int Hours, DayType Type, int Days, int InARow, int SinceFirst)[] runs =
        [
            (0, DayType.Default, 1, 0, 0), (23, DayType.Default, 1, 0, 0), (23, DayType.Default, 1, 0, 1),
            (30, DayType.DayInARow, 2, 1, 3), (24, DayType.DayInARow, 3, 2, 4), (72, DayType.DaiInARowFail, 4, 1, 7),
        ];
        // The gap counts from the previous run: two gaps of 23 hours make no new day, though 46
        // hours since the first launch give one whole day there. Gaps of 30 and 24 hours extend
        // the row, and 72 hours break it, back to 1. By then 172 hours have passed, which is 7
        // whole days.
        foreach (var run in runs)
        {
            _wall.Advance(TimeSpan.FromHours(run.Hours));
            var visit = new DailyVisit(_preferences, Encrypted, new(_preferences), _world);
            visit.SessionStarted();
            Assert.Equal(
                run, (run.Hours, visit.CurrentDayType, visit.NumberDaysVisited, visit.NumberDaysVisitedInARow,
                    visit.NumberDaysSinceTheFirstLaunch));
        }
    }

    [Fact]
    public void The_two_speeds_take_effect_and_are_kept()
    {
        var settings = new DevelopmentSettings(Encrypted);
        Assert.Equal((0.25f, 0.2f), (settings.UnitsSpeed, settings.CameraSensitivity));

        (settings.UnitsSpeed, settings.CameraSensitivity) = (0, 0.7f);

        // The second instance reads from the store, and its speed of 0 must not be mistaken for a
        // missing value and replaced by 0.25.
        Assert.All([settings, new(Encrypted)], kept => Assert.Equal((0, 0.7f), (kept.UnitsSpeed, kept.CameraSensitivity)));
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, null)]
    public void A_review_answers_in_a_later_frame_and_never_without_a_network(bool isReachable, bool fails, bool? expected)
    {
        var faults = new LocalFaults { IsReachable = isReachable, FailsReviews = fails };
        bool? result = null;
        new PlatformReviewService(new LocalReviewFlow(faults, _world), faults).Request(answer => result = answer);
        // The answer must not arrive inside Request, so callers can finish their own step first.
        Assert.Null(result);

        _world.Loop.StepFrames(2);

        // Without a network the callback is never run, so the result stays null. A failed review
        // does answer, with false.
        Assert.Equal(expected, result);
        Assert.Equal(expected == true ? 1 : 0, ((MemoryLogger)_world.Logger).Lines.Count);
    }
}
