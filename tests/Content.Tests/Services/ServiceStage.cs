/*
 * Builds a whole game in memory for service tests, with a fixed seed, a logger, a clock turned by
 * hand, and preferences and a folder that a test can hand to a next stage. The constructor runs
 * the start to its end, so a test receives a stage with a level open and the purchaser
 * initialized. It then acts through Get, Open, Click and AnswerStore, which let a few frames pass
 * where a window has to react, and calls Step for longer waits.
 */
using Arena.Common.Metagame.Services;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Loop;
using Arena.Game.Foundation.Localization;
using Arena.Game.Services;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Local;
using Arena.Game.Services.Remote;
using Arena.Game.Services.Store;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;
using Newtonsoft.Json.Linq;

namespace Arena.Content.Tests.Services;

/// <summary>
/// The real services and windows, started in the game's order but without its flow. Preferences and files can go into a next run.
/// </summary>
internal sealed class ServiceStage
{
    public ServiceStage(MemoryStore? preferences = null, MemoryFolder? folder = null, Action<ServiceStage>? prepare = null, int level = 1)
    {
        (Preferences, Folder) = (preferences ?? new(), folder ?? new());
        Game = new(ArenaGame.CreateWorld(seed: 1, Log, Wall), Preferences,
            new(typeof(ServiceStage).Assembly, DeviceLanguage.Of(new("en"))));
        Game.Container.Instance<IDataFolder>(Folder);
        // Comes after the folder is bound and before the loop runs, so a callback can resolve
        // services and still change the faults, settings or files that the start reads.
        prepare?.Invoke(this);
        World.Loop.Run(Game.Container);
        World.Tasks.Run("Start", async () =>
        {
            await Get<ICloudAppService>().Initialize();
            Fetch = await Get<IRemoteDataService>().LoadData();
            Get<IAdsService>().Initialize(null);
        });
        // Six frames for the start task, because the level and the services below are opened on
        // top of what it loads.
        Step(0.1f);
        Game.Open(level);
        foreach (var service in Game.Container.ResolveAll<INeedInitialize>()) service.Initialize();
        Get<Purchaser>().Initialize();
        Step(0.1f);
    }

    public MemoryLogger Log { get; } = new();
    public HandTurnedTime Wall { get; } = new();
    public MemoryStore Preferences { get; }
    public MemoryFolder Folder { get; }
    public ArenaGame Game { get; }
    public World World => Game.World;
    public DataLoadResult? Fetch { get; private set; }
    public LocalFaults Faults => Get<LocalFaults>();
    public int Cash => Get<IInventoryService>().GetCash().Amount;
    public AdCardView AdCard => Get<Overlays>().AdCard;

    public T Get<T>() where T : class => Game.Container.Resolve<T>();

    /// <summary>
    /// Counts 60 frames to the second: 0.1 gives 6 frames, and zero still gives one.
    /// </summary>
    public void Step(float seconds) => World.Loop.StepFrames(Math.Max(1, (int)MathF.Round(seconds * 60)));

    /// <summary>
    /// Reads the file anew on each call, one JSON object per line; without a file the list is
    /// empty.
    /// </summary>
    public List<SentEvent> Events(string name) =>
    [
        .. (Folder.Read(EventLog.FileName) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(JObject.Parse)
            .Where(line => (string?)line["event"] == name).Select(line => new SentEvent(line["parameters"]!)),
    ];

    public TView Open<TModel, TView>(bool asSingle = true) where TModel : class, IPopupViewModelBase where TView : class
    {
        Get<IPopupProvider>().Show<TModel>(null, asSingle);
        Step(0.1f);
        return World.Interface.Canvases[0].Object.GetInChildren<TView>(includeInactive: true)!;
    }

    public void Click(Button button)
    {
        // A hidden button fails the test here, before its handler could run.
        Assert.True(button.Object.IsActive, $"{button} is not shown.");
        button.Click();
        Step(0.1f);
    }

    public void AnswerStore(bool confirm) =>
        Click(confirm ? Get<Overlays>().StoreDialog.ConfirmButton : Get<Overlays>().StoreDialog.CancelButton);
}
