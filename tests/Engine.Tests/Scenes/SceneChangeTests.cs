/*
 * Pins how the world swaps scenes. Load only places a request, and the next step removes the old
 * scene, installs the services of the new one and builds its templates with what the container
 * supplies. A player and a director write their life cycle into one shared list, which shows the
 * order of injection, initialising, creation and disposal.
 */
using Arena.Engine.Composition;

namespace Arena.Engine.Tests.Scenes;

public class SceneChangeTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _heard = [];

    /// <summary>
    /// The container holds the shared list, so a director of any scene writes into the _heard of
    /// this test. Director itself is bound by the installer of "roof" alone, so a player can be
    /// built only there.
    /// </summary>
    public SceneChangeTests()
    {
        var container = new Container();
        container.Instance(_test.World);
        container.Instance(_heard);
        _test.World.Scenes.Use(container);
        _test.World.Scenes.Add(new("lobby", new Template("stand", _ => { })));
        _test.World.Scenes.Add(new("roof", new Template("player", root => root.Add<Player>())) { Installers = [new Services()] });
    }

    [Fact]
    public void A_new_scene_replaces_everything_that_is_not_marked_to_survive()
    {
        var music = _test.Object("music");
        music.SurvivesSceneChange = true;
        _test.World.Scenes.Load("lobby");
        _test.Step();
        var stand = Find("stand");
        Assert.NotNull(stand);

        var load = _test.World.Scenes.Load("roof");
        Assert.False(load.IsDone);
        // Until the step the old scene stays active and the load isn't done, so code running after
        // Load still finds its own objects.
        Assert.Equal("lobby", _test.World.Scenes.ActiveScene);
        _test.Step();

        Assert.True(load.IsDone);
        Assert.Equal("roof", _test.World.Scenes.ActiveScene);
        Assert.False(stand.IsAlive());
        Assert.True(music.IsAlive());
        // The player gets its director before that one is initialised, and OnCreated runs last, so
        // it can rely on both.
        Assert.Equal(["player injected", "director initialised", "player created"], _heard);
    }

    [Fact]
    public void Loading_the_active_scene_builds_it_anew()
    {
        _test.World.Scenes.Load("roof");
        _test.Step();
        var player = Find("player");
        _heard.Clear();
        _test.World.Scenes.Load("roof");
        _test.Step();

        Assert.False(player.IsAlive());
        Assert.True(Find("player").IsAlive());
        // The old objects go before their services are disposed, so a player can still reach its
        // director in OnDestroyed. Nothing of the new scene is built until both are gone.
        Assert.Equal(["player destroyed", "director disposed", "player injected", "director initialised", "player created"], _heard);
    }

    [Fact]
    public void What_can_not_be_built_leaves_a_gap_and_one_line()
    {
        // Two of the three templates fail, the first by throwing and the second because nothing
        // binds Director here. Each is left out with one line in the log, and the floor is still
        // built.
        _test.World.Scenes.Add(new("ruin",
            new Template("tower", _ => throw new InvalidOperationException("no stones")),
            new Template("lonely player", root => root.Add<Player>()),
            new Template("floor", _ => { })));
        var load = _test.World.Scenes.Load("ruin");
        _test.Step();

        Assert.True(load.IsDone);
        Assert.NotNull(Find("floor"));
        Assert.Null(Find("lonely player"));
        Assert.Collection(_test.Log.Errors,
            line => Assert.StartsWith("'tower' in the scene 'ruin': no stones", line),
            line => Assert.StartsWith("'lonely player' in the scene 'ruin': Director is not bound", line));
        // An unknown name fails in the call itself and not in the next step, where the caller
        // could no longer be told.
        Assert.Throws<KeyNotFoundException>(() => _test.World.Scenes.Load("cellar"));
    }

    private SceneObject? Find(string name) => _test.World.Objects.FindNamed(name);

    private sealed class Services : IInstaller
    {
        public void Install(Container container) => container.Single<Director>().AsInterfaces();
    }

    private sealed class Director(List<string> heard) : IInitializable, IDisposable
    {
        public List<string> Heard => heard;
        public void Initialize() => heard.Add("director initialised");
        public void Dispose() => heard.Add("director disposed");
    }

    private sealed class Player : Component
    {
        private Director? _director;

        /// <summary>
        /// Called by the container, which finds the argument by its type, before the object is
        /// switched on.
        /// </summary>
        public void Construct(Director director)
        {
            _director = director;
            director.Heard.Add("player injected");
        }

        protected override void OnCreated() => _director!.Heard.Add("player created");
        /// <summary>
        /// Tolerates a missing director, because the destroyed hook also runs on objects that were
        /// never active, such as a player whose injection failed.
        /// </summary>
        protected override void OnDestroyed() => _director?.Heard.Add("player destroyed");
    }
}
