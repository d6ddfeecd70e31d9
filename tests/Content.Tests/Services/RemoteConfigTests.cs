using Arena.Common.Metagame.Configuration;
using Arena.Engine.Tasks;
using Arena.Game.Services.Links;
using Arena.Game.Services.Local;
using Arena.Game.Services.Remote;
using Arena.Game.UI.Offers;

namespace Arena.Content.Tests.Services;

public class RemoteConfigTests
{
    [Theory]
    [InlineData(null, null, 4)]
    [InlineData("""{ "config_transform_GameConfig": { "StarterPackOffer": { "AvailableOnLevel": 9 } } }""", null, 9)]
    [InlineData("""{ "config_transform_GameConfig": "{ \"StarterPackOffer\": { \"AvailableOnLevel\": 9 } }" }""", null, 9)]
    [InlineData("""{ "config_transform_GameConfig": { "StarterPackOffer": """, "RequestInvalid", 4)]
    [InlineData("[1]", "RequestInvalid", 4)]
    [InlineData("", "RequestInvalid", 4)]
    public void A_remote_file_changes_the_game_and_a_broken_one_does_not(string? file, string? failure, int level)
    {
        var stage = new ServiceStage(prepare: stage =>
        {
            if (file is not null) stage.Folder.Write(LocalRemoteConfig.FileName, file);
        });

        Assert.Equal((failure is null, failure), (stage.Fetch!.IsSuccess, stage.Fetch.FailureReason));
        Assert.Equal(level, stage.Get<IStarterPackOfferConfiguration>().AvailableOnLevel);
        Assert.Equal("", stage.Get<IRemoteValues>().GetText("unknown"));
        Assert.Empty(stage.Log.Errors);
    }

    [Theory]
    [InlineData("Offer.Pocketful", "$0.49", 0)]
    [InlineData("Offer.Misspelt", "$0.99", 1)]
    public void The_documented_example_changes_one_price_and_no_other(string id, string price, int errors)
    {
        var file = $$"""{ "config_transform_GameConfig": { "InAppPurchaseSet": { "{{id}}": { "PriceUSD": 0.49 } } } }""";
        var stage = new ServiceStage(prepare: stage => stage.Folder.Write(LocalRemoteConfig.FileName, file));
        var store = stage.Get<StoreOffers>();

        Assert.Equal((price, "$2.99"), (store.Find(new("Offer.Pocketful"))!.Price, store.Find(new("Offer.Bagful"))!.Price));
        Assert.Equal(errors, stage.Log.Errors.Count());
    }

    [Fact]
    public void Without_the_cloud_nothing_is_fetched_or_reported_and_the_game_goes_on()
    {
        var stage = new ServiceStage(prepare: stage => stage.Faults.CloudStatus = DependencyStatus.UnavailableMissing);

        Assert.Equal("ServiceNotInitialized", stage.Fetch!.FailureReason);
        Assert.True(stage.Get<IRemoteDataService>().IsLoadingFinished);
        Assert.Empty(stage.Events("AdInitialized"));
        Assert.Contains(stage.Log.Errors, error => error.EndsWith(nameof(DependencyStatus.UnavailableMissing)));
    }

    [Theory]
    [InlineData(LastFetchStatus.Failure, FetchFailureReason.Throttled, false, "RequestThrottled")]
    [InlineData(LastFetchStatus.Pending, FetchFailureReason.Invalid, false, "Pending")]
    [InlineData(LastFetchStatus.Success, FetchFailureReason.Invalid, true, "RequestError")]
    public void A_fetch_that_fails_or_throws_ends_the_load_with_its_reason(
        LastFetchStatus status, FetchFailureReason reason, bool throws, string expected)
    {
        var remote = new ScriptedRemote(new(status, reason), throws ? Task.FromException<bool>(new IOException()) : Task.FromResult(true));
        var stage = new ServiceStage(prepare: stage => stage.Game.Container.Instance<IRemoteConfig>(remote));

        Assert.Equal((false, expected), (stage.Fetch!.IsSuccess, stage.Fetch.FailureReason));
        Assert.True(stage.Get<IRemoteDataService>().IsLoadingFinished);
        Assert.Single(stage.Log.Errors);
    }

    [Fact]
    public void A_fetch_that_throws_is_explained_by_the_services_own_record()
    {
        var end = new DateTime(2030, 1, 1, 13, 0, 0, DateTimeKind.Utc);
        var remote = new ScriptedRemote(
            new(LastFetchStatus.Failure, FetchFailureReason.Throttled, ThrottledEndTime: end), Task.FromResult(true))
        {
            Fetching = Task.FromException(new IOException("Too many requests")),
        };
        var stage = new ServiceStage(prepare: stage => stage.Game.Container.Instance<IRemoteConfig>(remote));

        Assert.Equal((false, "RequestThrottled"), (stage.Fetch!.IsSuccess, stage.Fetch.FailureReason));
        Assert.EndsWith($"Fetch throttled until {end}", stage.Log.Errors.Last());
    }

    [Fact]
    public void The_load_ends_only_when_the_values_are_active()
    {
        var activation = MainThreadTasks.NewCompletion<bool>();
        var remote = new ScriptedRemote(new(LastFetchStatus.Success), activation.Task);
        var stage = new ServiceStage(prepare: stage => stage.Game.Container.Instance<IRemoteConfig>(remote));
        Assert.False(stage.Get<IRemoteDataService>().IsLoadingFinished);

        activation.SetResult(true);
        stage.Step(0.1f);

        Assert.True(stage.Fetch!.IsSuccess);
    }

    [Fact]
    public void Settings_have_the_same_name_in_their_remote_key_as_elsewhere()
    {
        var keys = new FieldNameConverter(new GameSet(typeof(RemoteConfigTests).Assembly).Settings);

        Assert.Equal(("v3_serviceData", "v3_TemplatesSettings", "none"),
            (keys.Name(typeof(ServiceData)), keys.Name(typeof(UnitTemplatesSettings)), keys.Name(typeof(int))));
        Assert.Equal((typeof(UnitTemplatesSettings), typeof(object)), (keys.Type("v3_TemplatesSettings"), keys.Type("v3_templates")));
    }

    private sealed record ScriptedRemote(FetchInfo Info, Task<bool> Activation) : IRemoteConfig
    {
        public string DisplayName => "a script";
        public Task Fetching { get; init; } = Task.CompletedTask;

        public Task Fetch(TimeSpan cacheExpiration) => Fetching;
        public Task<bool> Activate() => Activation;
        public string GetText(string key) => "";
    }
}
