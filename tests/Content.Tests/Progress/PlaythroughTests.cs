using Arena.Common.Metagame.Services;
using Arena.Game.Progress;
using Arena.Game.Progress.Roster;
using Arena.Game.Services;
using Arena.Game.Tests.Progress;

namespace Arena.Content.Tests.Progress;

public sealed class PlaythroughTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("arena").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_game_is_played_closed_and_gone_on_with()
    {
        string saved;
        using (var preferences = OpenPreferences())
        {
            var game = Start(preferences);
            Assert.Equal(LynxHero.Id, game.Get<ICharactersProvider>().SelectedCharacter!.Id);

            PlayFirstLevels(game);
            JoinJester(game);
            UseOffers(game);
            saved = TextOf(game);
        }

        using (var preferences = OpenPreferences())
        {
            var game = Start(preferences);
            Assert.Equal(saved, TextOf(game));
            Assert.Equal(JesterHero.Id, game.Get<ICharactersProvider>().SelectedCharacter!.Id);
            game.Get<IGameStateStorage>().Change(state => { state.State.ClientVersion = "0.2.5"; });
        }

        using (var preferences = OpenPreferences())
        {
            var game = Start(preferences);
            Assert.Equal("Standard", game.Get<ICharacterUnlockProvider>().Get().UnlockSequenceId);
            Assert.Equal(VanguardHero.Id, game.Get<ICharacterUnlockProvider>().Get().NextCharacter);
            Assert.DoesNotContain(game.Log.Lines, line => line.Level > LogLevel.Info && !line.Message.StartsWith("The Cloud App"));
        }
    }

    private static void PlayFirstLevels(TestMeta game)
    {
        var cash = game.Get<IInventoryService>().GetCash();
        game.Get<ICampaignService>().CompleteLevel();
        Assert.Equal(230, cash.Amount);
        game.Get<ICampaignService>().MultiplyLastRegularCashReward(3);
        Assert.Equal(490, cash.Amount);
        game.Get<ISkillService>().Obtain(LynxHero.Id, Pounce.Id);
        Assert.Equal(290, cash.Amount);

        game.Get<ICampaignService>().CompleteLevel();
        game.Get<ICampaignService>().CollectLastCaseReward(0);
        for (var level = 3; level <= 5; level++) game.Get<ICampaignService>().CompleteLevel();
        Assert.Equal(2, game.Get<ICharactersProvider>().GetInfo(LynxHero.Id)!.CurrentLevel.Value);
    }

    private static void JoinJester(TestMeta game)
    {
        Assert.False(game.Get<ICharactersProvider>().TrySelectCharacter(JesterHero.Id));
        game.Get<ICharacterUpgradeService>().UnlockNextCharacter();
        Assert.True(game.Get<ICharactersProvider>().TrySelectCharacter(JesterHero.Id));
        game.Get<ISkillService>().Obtain(JesterHero.Id, UpYouGo.Id);
    }

    private static void UseOffers(TestMeta game)
    {
        game.Get<IStarterPackOfferService>().TryActivate();
        game.Get<IOfferService>().Buy(game.Get<IStarterPackOfferService>().Get().Id);
        Assert.True(game.Get<ISkillService>().IsObtained(LynxHero.Id, Catastrophe.Id));
        Assert.False(game.Get<IStarterPackOfferService>().IsAvailable());

        game.Get<ICampaignService>().CompleteLevel();
        game.Get<IPromoCharactersService>().TryOffer();
        Assert.True(game.Get<ICharacterProvider>().Get(VanguardHero.Id).IsObtained);
        game.Get<ISkillService>().RemoveAllTemporary();
        game.Get<ICharacterService>().RemoveAllTemporary();
        Assert.False(game.Get<ICharacterProvider>().Get(VanguardHero.Id).IsObtained);

        game.Get<IDailyRewardsService>().Refresh();
        game.Get<IDailyRewardsService>().ClaimReward();
        Assert.Equal(1, game.Get<IDailyRewardsService>().Get().ClaimedCount);
    }

    private FileStore OpenPreferences() => new(Path.Combine(_folder, "preferences.json"), new MemoryLogger());
    private static TestMeta Start(IPreferenceStore preferences) => TestMeta.Open(preferences, ProgressConfig.Create());
    private static string TextOf(TestMeta game) => game.Get<IDataSerializer>().Serialize(game.Get<IGameStateStorage>().Get());
}
