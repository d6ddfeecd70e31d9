/*
 * Wires the services of the meta-game together by hand and plays the outside world for them:
 * storage, clock, level information and signal observers are all this one object. New creates a
 * started game, while the bare constructor leaves it without state. Services read the live state
 * through Get and hand it back through Save, which also writes it to text. Restart builds a second
 * game from that text, so anything unsaved is gone.
 */
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Tests.Serialization;

namespace Arena.Common.Metagame.Tests;

/// <summary>One run of the whole meta-game over <see cref="TestConfig"/>, with a clock turned by hand.</summary>
internal sealed class TestGame :
    IGameStateStorage, IDateTimeProvider, ICampaignLevelInfoProvider, ICharacterSignalObserver, ISkillSignalObserver
{
    /// <summary>
    /// Null until the first Save, or until Restart fills it in.
    /// </summary>
    private GameState? _state;

    /// <summary>
    /// Passes this to the services while it is still being built. The state isn't there yet, even
    /// for Restart, whose initializer runs after the constructor, so no service may call Get while
    /// it is constructed.
    /// </summary>
    public TestGame(TestConfig? config = null)
    {
        Config = config ?? new();
        // The fixed seed makes each run repeat its draws. Games, Chests, Offers and DailyRewards
        // share this generator, so an extra draw in one shifts the results of the others. A
        // restarted game begins the sequence again.
        var random = new DefaultRandomService(5);
        var characterConfiguration = new CharacterConfiguration(Config);
        var skillConfiguration = new SkillConfiguration(Config);
        var packs = new ContentPackConfiguration(Config);
        var offers = new OfferConfiguration(Config);
        var purchases = new InAppPurchaseConfiguration(Config);
        var resources = new ResourceModel();
        var prices = new PriceModel(resources);
        var skillFactory = new SkillFactory(skillConfiguration);
        var characterFactory = new CharacterFactory(characterConfiguration, skillConfiguration, skillFactory);
        // From here on the order counts, because later services take earlier properties, which are
        // null until assigned: Campaign needs Progress and Contents, Skills needs
        // CharacterProvider, and Promo needs Offers too.
        Contents = new(resources, characterFactory, skillFactory, characterConfiguration, skillConfiguration);
        CharacterProvider = new(this, characterFactory, characterConfiguration, skillConfiguration);
        var premium = new PremiumSubscriptionProvider(
            this, new SubscriptionInfoProvider(this), new PremiumSubscriptionConfiguration(Config), purchases, this);
        Progress = new(this, new CampaignConfiguration(Config), new CharacterUnlockProvider(this, characterConfiguration), premium);
        Games = new(
            this, Contents, new GameConfiguration(Config), packs, new CharacterUnlockConfiguration(Config), random, characterConfiguration);
        Campaign = new(this, Progress, this, prices, Contents);
        Characters = new(this, characterFactory, prices, characterConfiguration, skillConfiguration, this);
        Skills = new(this, CharacterProvider, new SkillTreeModel(skillFactory, skillConfiguration), prices, Contents, this, skillFactory);
        Chests = new(this, new ChestModel(resources, new ChestConfiguration(Config), packs, random), Contents);
        GoldenChests = new(this, resources, new GoldenChestConfiguration(Config));
        Offers = new(this, Contents, prices, offers, packs, purchases, random, this);
        StarterPack = new(this, new StarterPackOfferConfiguration(Config), offers, this);
        Promo = new(this, Progress, new PromoCharactersConfiguration(Config), Offers, Contents, CharacterProvider);
        Shop = new(this, new ShopConfiguration(Config), new ShopProductConfiguration(Config), offers, this);
        DailyRewards = new(this, new DailyRewardsConfiguration(Config), Contents, this, random);
        Premium = new(this, premium, Contents);
        Inventory = new(this, resources);
    }

    public TestConfig Config { get; }
    public ContentModel Contents { get; }
    public GameService Games { get; }
    public CampaignProgressProvider Progress { get; }
    public CampaignService Campaign { get; }
    public CharacterProvider CharacterProvider { get; }
    public CharacterService Characters { get; }
    public SkillService Skills { get; }
    public ChestService Chests { get; }
    public GoldenChestService GoldenChests { get; }
    public OfferService Offers { get; }
    public StarterPackOfferService StarterPack { get; }
    public PromoCharactersService Promo { get; }
    public ShopService Shop { get; }
    public DailyRewardsService DailyRewards { get; }
    public PremiumSubscriptionService Premium { get; }
    public InventoryService Inventory { get; }

    /// <summary>
    /// Starts an hour before the daily refresh that TestConfig sets at 10:00 UTC, and stands still
    /// until a test changes it.
    /// </summary>
    public DateTime UtcNow { get; set; } = new(2026, 3, 1, 9, 0, 0, DateTimeKind.Utc);
    public bool IsBoss { get; set; }
    /// <summary>
    /// Tests fill this list themselves. GetLoot returns the list itself, so later additions are
    /// seen too.
    /// </summary>
    public List<IResource> Loot { get; } = [];
    public IReadOnlyList<IResource> GetLoot() => Loot;

    /// <summary>What was told to the rest of the game, and after how many saves.</summary>
    public List<(object Signal, int Saves)> Signals { get; } = [];

    /// <summary>
    /// Counts from 0 in each TestGame, including one made by Restart. Creating the game counts as
    /// well.
    /// </summary>
    public int Saves { get; private set; }
    public string SavedText { get; private set; } = "";
    /// <summary>
    /// The live object, which may be ahead of SavedText. Without a created game it is null, and
    /// Cash would throw.
    /// </summary>
    public GameState State => _state!;
    public int Cash => State.Inventory.Cash.Amount;

    public static TestGame New(TestConfig? config = null)
    {
        var game = new TestGame(config);
        // Creating the game applies the Start pack, so 100 cash, Lynx and Punch are there when New
        // returns.
        game.Games.CreateGame(new() { Nickname = "Player", DeviceId = "device", ClientVersion = "1.0" });
        return game;
    }

    /// <summary>Closes the game and starts it again: only what was saved is left.</summary>
    public TestGame Restart() =>
        new(Config) { _state = Json.Read<GameState>(SavedText), SavedText = SavedText, UtcNow = UtcNow };

    /// <summary>
    /// Applies contents directly, with no price or availability check, and saves the result.
    /// </summary>
    public void Grant(params IContent[] contents) => this.Change(game => Contents.ApplyContent(game, contents));

    /// <summary>
    /// Lets a service ask before it calls Get, which throws when there is no state.
    /// </summary>
    public bool IsStateExists() => _state is not null;
    public GameState Get() => _state ?? throw new InvalidOperationException("The game state does not exists. You must save it first");

    public void Save(GameState gameState)
    {
        // Keeps the reference, not a copy: later edits show in State at once but reach SavedText
        // only with the next Save.
        _state = gameState;
        SavedText = Json.Write(gameState);
        Saves++;
    }

    /// <summary>
    /// Both interfaces declare a Fire&lt;T&gt; of the same shape, so each is implemented
    /// explicitly. They feed one list, which keeps the order of firing, and store the save count of
    /// that moment.
    /// </summary>
    void ICharacterSignalObserver.Fire<T>(T characterSignal) => Signals.Add((characterSignal!, Saves));
    void ISkillSignalObserver.Fire<T>(T skillSignal) => Signals.Add((skillSignal!, Saves));
}
