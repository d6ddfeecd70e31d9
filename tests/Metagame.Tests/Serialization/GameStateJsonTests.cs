using Newtonsoft.Json;

namespace Arena.Common.Metagame.Tests.Serialization;

public class GameStateJsonTests
{
    // Saves written by earlier versions look exactly like this.
    private const string NewGame =
        """
        {"ApplicationStore":0,"IsWelcomeChestShown":false,"IsNoAdsPurchased":false,"IsFamilyPolicyAgreed":false,
        "Inventory":{"Cash":{"Amount":0},"HeroTokens":{"Amount":0},"AdTokens":{"Amount":0},
        "CharacterShards":[],"Chests":[],"CharacterParts":[]},
        "Player":{},
        "CampaignProgress":{"CurrentLevel":1,"LastCompletedLevelLoot":[],"IsLastCompletedLevelBoss":false,
        "CasesMetaGameShownCount":0,"BossCasesMetaGameShownCount":0},
        "CharacterSet":{"Characters":[],"TemporaryCharacters":[]},
        "OfferSet":{"Offers":[],"AcceptLog":{}},
        "NotConsumedContent":{"ChestDropResults":[]},
        "InAppPurchaseStats":{"Count":0,"TotalUSD":0.0},
        "CampaignStats":{"LevelInSession":0},
        "TutorialProgress":{"CompletedSequences":[]},
        "DailyRewards":{"ClaimedCount":0,"Timer":{"IsStarted":false,"StartTime":"0001-01-01T00:00:00","Duration":"00:00:00"}},
        "InternalStats":{"Data":{}},
        "StarterPackOffer":{"IsAvailable":false,"IsShowedOnce":false,
        "ExpireDate":{"IsStarted":false,"StartTime":"0001-01-01T00:00:00","Duration":"00:00:00"}},
        "CharacterUnlock":{"UnlockSequence":{"Sequence":[]}},
        "PremiumSubscription":{"Timer":{"IsStarted":false,"StartTime":"0001-01-01T00:00:00","Duration":"00:00:00"},"IsShown":false}}
        """;

    [Fact]
    public void A_new_game_has_this_text() =>
        Assert.Equal(NewGame.ReplaceLineEndings(""), Json.Write(new GameState()));

    [Fact]
    public void A_game_in_progress_keeps_its_form_and_comes_back_whole()
    {
        var state = new GameState
        {
            DeviceId = "device \"1\"",
            CampaignProgress = { LastCompletedLevelLoot = [new ResourceContent(new Cash(120)), new NoAdsContent()] },
            CharacterSet =
            {
                SelectedCharacter = new("Lynx"),
                Characters =
                [
                    new() { Id = new("Lynx"), Level = new(7), Skills = [new() { Id = new("Kick"), Level = new(2) }] },
                ],
            },
            OfferSet =
            {
                Offers =
                [
                    new()
                    {
                        Id = new("Starter"),
                        Timer =
                        {
                            StartTime = new(2026, 3, 1, 10, 0, 0, 500, DateTimeKind.Utc),
                            Duration = TimeSpan.FromDays(36500),
                        },
                    },
                ],
                AcceptLog = { [new("Gems")] = new() { Count = 2 } },
            },
            Inventory = { Chests = [new(new("Wood"), 3)], CharacterParts = [new(new("Titan"), 12)] },
            InternalStats = { Data = { ["Play"] = 4 } },
            NotConsumedContent =
            {
                ChestDropResults =
                [
                    new(new("Wood"), [new(
                        new("0123abcd-0000-0000-0000-000000000001"),
                        new(new SkillContent(new("Kick"), 1), Rarity.Epic, hideByDefault: true))]),
                ],
            },
        };

        var text = Json.Write(state);

        Assert.StartsWith("""{"DeviceId":"device \"1\"","ApplicationStore":0""", text);
        AssertContains(text, """
            "LastCompletedLevelLoot":[{"$type":"ResourceContent","Resource":{"$type":"Cash","Amount":120}},{"$type":"NoAdsContent"}]
            """);
        AssertContains(text, """
            "Characters":[{"Id":"Lynx","Level":7,"Skills":[{"Id":"Kick","Level":2}],"TemporarySkills":[]}]
            """);
        AssertContains(text, """
            "StartTime":"2026-03-01T10:00:00.5Z","Duration":"36500.00:00:00"
            """);
        AssertContains(text, """
            "AcceptLog":{"Gems":{"Count":2,"LastTimestamp":"0001-01-01T00:00:00"}}
            """);
        AssertContains(text, """
            "Chests":[{"ChestId":"Wood","Amount":3}],"CharacterParts":[{"CharacterId":"Titan","Amount":12}]
            """);
        AssertContains(text, """
            {"ChestId":"Wood","DropItems":[{"Id":"0123abcd-0000-0000-0000-000000000001",
            "ContentItem":{"Content":{"$type":"SkillContent","SkillId":"Kick","Level":1},"Rarity":8,"IsHide":true}}]}
            """.ReplaceLineEndings(""));

        var loaded = Json.Read<GameState>(text);
        Assert.Equal(text, Json.Write(loaded));
        Assert.Equal(2, loaded.OfferSet.AcceptLog[new("Gems")].Count);
        Assert.Equal(DateTimeKind.Utc, loaded.OfferSet.Offers[0].Timer.StartTime.Kind);
    }

    [Fact]
    public void What_the_text_lacks_is_zero_and_what_it_names_null_keeps_its_default()
    {
        Assert.Equal(0, Json.Read<CampaignProgressState>("{}").CurrentLevel);
        Assert.Null(Json.Read<OfferState>("""{"Id":"A"}""").Timer);
        Assert.NotNull(Json.Read<OfferState>("""{"Id":"A","Timer":null}""").Timer);
        Assert.Null(Json.Read<CharacterSetState>(
            Json.Write(new CharacterSetState { SelectedCharacter = new(null) })).SelectedCharacter);
        Assert.Equal(5, Json.Read<Cash>("""{"amount":5,"unknown":[1]}""").Amount);
    }

    [Theory]
    [InlineData("""{"LastCompletedLevelLoot":[{"$type":"LogEntry"}]}""")]
    [InlineData("""{"LastCompletedLevelLoot":[{"$type":"EntityId`1[[System.Uri, System.Private.Uri]]"}]}""")]
    [InlineData("""{"LastCompletedLevelLoot":[{"SkillId":"Kick","Level":1}]}""")]
    [InlineData("""{"LastCompletedLevelLoot":[{"$type":"SkillContent","SkillId":5,"Level":1}]}""")]
    [InlineData("""{"CurrentLevel":3""")]
    public void Damaged_text_fails_as_a_whole(string text) =>
        Assert.ThrowsAny<JsonException>(() => Json.Read<CampaignProgressState>(text));

    [Fact]
    public void A_saved_thing_without_its_id_fails_the_checks_of_its_constructor() =>
        Assert.ThrowsAny<ArgumentException>(() => Json.Read<InventoryState>("""{"Chests":[{"ChestId":null,"Amount":1}]}"""));

    [Fact]
    public void A_purchase_keeps_both_store_identifiers()
    {
        var purchase = new InAppPurchase(new("pack"), InAppPurchaseType.NonConsumable, 4.99, 0.5, "ios.pack", "android.pack");
        var text = Json.Write(purchase);

        Assert.Equal("""{"iOsId":"ios.pack","androidId":"android.pack","Id":"pack","Type":1,"PriceUSD":4.99,"Discount":0.5}""", text);
        Assert.Equal("android.pack", Json.Read<InAppPurchase>(text).ProductId);
    }

    private static void AssertContains(string text, string expected) => Assert.Contains(expected, text);
}
