/*
 * Checks how a game is created, saved, reopened, migrated and repaired. A next run is imitated by
 * a second TestMeta over the first one's Preferences: the services are all new, so only what was
 * written to the store can carry over. GameOpener does the work under test when a run starts.
 * Tests that need a special save therefore write it, or edit the configuration, before the opening
 * they check. A start that cannot use the save begins a new game, recognizable by its 100 cash.
 */
using System.Globalization;
using Arena.Common.Metagame.Services;
using Arena.Common.Metagame.Tests;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;
using Arena.Game.Progress;

namespace Arena.Game.Tests.Progress;

public class SavedGameTests
{
    /// <summary>
    /// TestMeta hands this same assembly to MetaInstaller, so this is the version that an opened
    /// game is stamped with.
    /// </summary>
    private static readonly string Version = ApplicationVersion.Of(typeof(SavedGameTests).Assembly).Text;

    [Fact]
    public void The_first_start_creates_a_game()
    {
        // The meta is built but not opened, so there is no state yet and reading it must throw
        // instead of inventing one.
        var meta = new TestMeta();
        var storage = meta.Get<IGameStateStorage>();
        Assert.False(storage.IsStateExists());
        var error = Assert.Throws<InvalidOperationException>(storage.Get);
        Assert.Equal("The game state does not exists. You must save it first", error.Message);

        meta.Get<GameOpener>().Open();

        var state = storage.Get();
        Assert.Equal(("Player", "default", Version), (state.Player.Nickname, state.ABTestGroup, state.ClientVersion));
        Assert.Equal(meta.Get<IDeviceIdProvider>().Get(), state.DeviceId);
        // A GUID written with hyphens has 36 characters.
        Assert.Equal(36, state.DeviceId!.Length);
        Assert.Equal(100, state.Inventory.Cash.Amount);
    }

    [Fact]
    public void The_next_run_goes_on_with_the_same_game()
    {
        var first = TestMeta.Open();
        first.Get<ICampaignStatsProvider>().IncrementLevelInSession();
        first.Get<ISkillService>().Obtain(TestConfig.Lynx, TestConfig.Kick);
        Assert.Equal(1, first.Get<IGameStateStorage>().Get().CampaignStats.LevelInSession);

        // The learnt skill and the device id come back from the store, while the level count of
        // the session starts at 0 again although 1 had been reached.
        var second = TestMeta.Open(first.Preferences);

        Assert.True(second.Get<ISkillService>().IsObtained(TestConfig.Lynx, TestConfig.Kick));
        Assert.Equal(first.Get<IGameStateStorage>().Get().DeviceId, second.Get<IGameStateStorage>().Get().DeviceId);
        Assert.Equal(0, second.Get<IGameStateStorage>().Get().CampaignStats.LevelInSession);
    }

    [Fact]
    public void A_trial_ends_with_the_run()
    {
        // The first run ends with Titan selected and Kick lent. The next must take both away, fall
        // back to Lynx as the selected hero and still keep Punch, which was not lent.
        var first = TestMeta.Open();
        first.Get<ICampaignService>().CompleteLevel();
        first.Get<IPromoCharactersService>().TryOffer();
        first.Get<ICharacterService>().Select(TestConfig.Titan);
        first.Get<ISkillService>().ObtainTemporary(TestConfig.Kick);

        var second = TestMeta.Open(first.Preferences);

        Assert.Equal(TestConfig.Lynx, second.Get<ICharacterService>().GetSelected()!.Id);
        Assert.Equal([TestConfig.Lynx], second.Get<ICharacterProvider>().GetObtained().Select(hero => hero.Id));
        Assert.False(second.Get<ISkillService>().IsObtained(TestConfig.Lynx, TestConfig.Kick));
        Assert.True(second.Get<ISkillService>().IsObtained(TestConfig.Lynx, TestConfig.Punch));
    }

    /// <summary>
    /// Only versions below 0.3.0 are migrated. "0.3" counts as below it, just as System.Version
    /// ranks an absent part under 0. Text that is no version is left unmigrated rather than taken
    /// for an old game.
    /// </summary>
    [Theory]
    [InlineData("0.2.5", true)]
    [InlineData("0.3", true)]
    [InlineData("0.3.0", false)]
    [InlineData("1.0", false)]
    [InlineData("no number", false)]
    public void Games_older_than_the_offer_set_move_into_it(string version, bool isMigrated)
    {
        // The old save is made by opening a current game and setting back the fields an old one
        // would differ in. Changing the state object is not enough, so Save writes it before the
        // next run starts.
        var old = TestMeta.Open();
        var state = old.Get<IGameStateStorage>().Get();
        state.ClientVersion = version;
        state.CharacterUnlock = new();
        state.OfferSet.AcceptLog[new("Coins")] = new();
        state.StarterPackOffer = new() { IsShowedOnce = true, ExpireDate = new() { IsStarted = true, Duration = TimeSpan.FromHours(5) } };
        old.Get<IGameStateStorage>().Save(state);
        // This flag goes into the raw store, not through the encrypted preferences. Migration has
        // to find it there and turn it into IsNoAdsPurchased.
        old.Preferences.SetInt("NoAds", 1);

        var migrated = TestMeta.Open(old.Preferences).Get<IGameStateStorage>().Get();

        // The version is brought up to date whether or not anything was migrated.
        Assert.Equal(Version, migrated.ClientVersion);
        Assert.Equal(isMigrated, migrated.IsNoAdsPurchased);
        Assert.Equal(isMigrated, migrated.OfferSet.AcceptLog.Count == 0);
        // The blank unlock record gets sequence "A" only by migration. Without it the id stays
        // null.
        Assert.Equal(isMigrated ? "A" : null, migrated.CharacterUnlock.UnlockSequence.Id);
        if (!isMigrated)
        {
            Assert.Empty(migrated.OfferSet.Offers);
            return;
        }

        var offer = Assert.Single(migrated.OfferSet.Offers);
        // The old starter pack lives on as an offer: having been shown once becomes
        // IsForciblyShown, and the five hours stay its duration.
        Assert.Equal(("Starter", true, TimeSpan.FromHours(5)), ((string)offer.Id!, offer.IsForciblyShown, offer.Timer.Duration));
    }

    [Fact]
    public void A_starter_pack_that_never_started_becomes_no_offer()
    {
        var old = TestMeta.Open();
        // 0.2.9 is old enough to be migrated, but this game has no running starter pack, so there
        // is nothing to make an offer from.
        old.Get<IGameStateStorage>().Change(game => { game.State.ClientVersion = "0.2.9"; });
        Assert.Empty(TestMeta.Open(old.Preferences).Get<IGameStateStorage>().Get().OfferSet.Offers);
    }

    [Fact]
    public void A_clock_that_was_once_ahead_delays_the_daily_gift_only_once()
    {
        var ahead = TestMeta.Open();
        // A start time a year ahead would hold back the daily gift for a year and a day.
        ahead.Get<IGameStateStorage>().Change(game =>
            game.State.DailyRewards.Timer = new() { StartTime = DateTime.UtcNow.AddYears(1), Duration = TimeSpan.FromDays(1) });

        var corrected = StartOfNextRun();
        Assert.InRange(corrected, DateTime.UtcNow.AddMinutes(-10), DateTime.UtcNow);
        // The corrected time must itself be saved. If each start set it to the current time anew,
        // the two values would differ and the gift would be put off at every start.
        Assert.Equal(corrected, StartOfNextRun());

        // Each call opens another run over the same preferences, so the two calls above are two
        // successive starts.
        DateTime StartOfNextRun() => TestMeta.Open(ahead.Preferences).Get<IGameStateStorage>().Get().DailyRewards.Timer.StartTime;
    }

    [Fact]
    public void A_game_saved_before_a_record_existed_still_opens()
    {
        var meta = new TestMeta();
        // The save has no skills, daily rewards or chests at all. Opening must supply empty
        // records for them, while the cash of 70 shows that the game was kept and not replaced by
        // a new one.
        WriteSave(meta,
            """{"ClientVersion":"0.4.0","Inventory":{"Cash":{"Amount":70}},"CharacterSet":{"Characters":[{"Id":"Lynx","Level":2}]}}""");

        meta.Get<GameOpener>().Open();

        Assert.Equal(70, meta.Get<IInventoryService>().GetCash().Amount);
        Assert.Empty(meta.Get<ISkillService>().GetObtainedSkills(TestConfig.Lynx));
        Assert.False(meta.Get<IDailyRewardsService>().CanClaimReward());
        Assert.Null(meta.Get<IInventoryService>().GetChests().FirstOrDefault());
    }

    [Fact]
    public void An_unreadable_game_is_kept_aside_and_hardly_quoted()
    {
        // The JSON is well formed, but "many" cannot become an amount, so deserializing fails.
        const string broken = """{"DeviceId":"7f1c0b7e-secret","Inventory":{"Cash":{"Amount":"many"}}}""";
        var meta = new TestMeta();
        var key = WriteSave(meta, broken);

        meta.Get<GameOpener>().Open();

        Assert.Equal(100, meta.Get<IInventoryService>().GetCash().Amount);
        // The text is kept unchanged under the key with a suffix, since the new game is saved
        // under the key itself.
        Assert.Equal(broken, meta.Get<IEncryptedPreferences>().GetText(key + "_unreadable"));
        Assert.Contains(meta.Log.Errors, line => line.StartsWith("An error has occurred while deserializing data. Error message: "));
        // The error may describe the failure, but must not repeat the device id from the save.
        Assert.DoesNotContain(meta.Log.Errors, line => line.Contains("secret"));
    }

    [Fact]
    public void A_game_without_any_hero_is_kept_aside_beside_an_earlier_one()
    {
        // Both saves can be read but hold no usable hero: one has no character set, the other only
        // a null and an empty id.
        string[] saves = ["""{"Inventory":{"Cash":{"Amount":70}}}""", """{"CharacterSet":{"Characters":[null,{"Id":""}]}}"""];
        var preferences = new MemoryStore();
        var key = "";
        foreach (var save in saves)
        {
            // The device id persists in the shared store, so both rounds write under the same key.
            // The second save replaces the game that the first round created, and its copy needs a
            // new suffix.
            key = WriteSave(new(preferences), save);
            Assert.Equal(100, TestMeta.Open(preferences).Get<IInventoryService>().GetCash().Amount);
        }

        var kept = new TestMeta(preferences).Get<IEncryptedPreferences>();
        Assert.Equal(saves, new[] { kept.GetText(key + "_unreadable"), kept.GetText(key + "_unreadable2") });
    }

    [Fact]
    public void A_reward_that_names_an_unknown_hero_is_skipped()
    {
        var meta = new TestMeta();
        // Rewards may be null for some levels, so those are passed over. The unknown hero goes in
        // first, so the cash gained below shows that the rewards after it were still paid. The
        // edit precedes Open because the game works on a copy of the configuration.
        foreach (var reward in meta.Config.Campaign.RegularRewardSet.Where(reward => reward is not null))
            reward.Rewards.Insert(0, new(new CharacterContent(new("Nobody"), 1), Rarity.Common, false));
        meta.Get<GameOpener>().Open();

        meta.Get<ICampaignService>().CompleteLevel();

        Assert.True(TestMeta.Open(meta.Preferences).Get<IInventoryService>().GetCash().Amount > 100);
    }

    [Fact]
    public void A_hero_hidden_for_one_start_can_still_be_hired_afterwards()
    {
        var meta = TestMeta.Open();
        var titan = meta.Config.CharacterSet.Single(hero => hero.Id == TestConfig.Titan);
        titan.IsHidden = true;
        // The same configuration object serves all runs, so changing IsHidden between them is all
        // that differs. The run with Titan hidden must not save the unlock sequence as finished.
        Assert.False(TestMeta.Open(meta.Preferences, meta.Config).Get<ICharacterUnlockProvider>().Get().HasNextCharacter);

        titan.IsHidden = false;
        Assert.Equal(TestConfig.Titan, TestMeta.Open(meta.Preferences, meta.Config).Get<ICharacterUnlockProvider>().Get().NextCharacter);
    }

    [Fact]
    public void The_country_is_the_systems_although_numbers_are_invariant()
    {
        (CultureInfo.CurrentCulture, CultureInfo.CurrentUICulture) = (CultureInfo.InvariantCulture, new("de-AT"));
        // The invariant culture has no region, so the country can only come from the UI culture,
        // de-AT.
        Assert.Equal("AT", TestMeta.Open().Get<IGameStateStorage>().Get().Player.Country);
    }

    private static string WriteSave(TestMeta meta, string json)
    {
        // The device id is part of the key, so it is taken from the same meta whose store will be
        // opened.
        var key = "GameState_" + meta.Get<IDeviceIdProvider>().Get();
        meta.Get<IEncryptedPreferences>().SetText(key, json);
        return key;
    }
}
