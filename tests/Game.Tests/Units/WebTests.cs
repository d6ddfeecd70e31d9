using Arena.Engine.Effects;
using Arena.Engine.Input;
using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Webs;

namespace Arena.Game.Tests.Units;

public class WebTests
{
    private const float ConeHeight = 0.5f;

    private readonly TestArena _arena = new();
    private readonly MathWebSpawner _spawner;
    private readonly Transform _hand;
    private readonly Transform _target;

    public WebTests()
    {
        var container = new Container();
        container.Instance(_arena.World);
        container.Single<EffectsPoolsManger>().AsInterfaces();
        container.Instance(new EffectsDictionaryStorage());
        _spawner = new(container, new()
        {
            WebTemplate = new("web", BuildWeb),
            SpawnData = new MathWebData { SpawnDuration = new(0.5f, 0.5f), WaveAmplitude = default, PointsDensity = 5 },
            DestroyData = new MathWebData { SpawnDuration = new(1, 1), Gravity = 10, WaveAmplitude = default, PointsDensity = 5 },
        });
        _hand = Place(new(0, 1, 0));
        _target = Place(new(0, 1, 10 + ConeHeight));
    }

    [Fact]
    public void Grows_to_its_target_holds_on_to_it_and_tells_so()
    {
        var web = Shoot();
        var hits = 0;
        ((IWebRenderer)web).OnSpawnComplete += () => hits++;
        _arena.Step(15);
        Assert.Equal((5, 0), (web.Finish.Z, hits));
        Assert.Equal(25, web.Line.PointCount);

        _arena.Step(16);
        Assert.Equal((10, 1, WebState.Spawned), (web.Finish.Z, hits, web.State));
        Assert.Equal(50, web.Line.PointCount);
        Assert.Equal(9.8f, web.Line.Points[^1].Z, 1e-3f);
        _target.Position += new Vector3(0, 0, 5);
        Assert.Equal(15, web.Finish.Z);
    }

    /// <summary>With no line to be seen, with a single point, and with two.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.8f)]
    [InlineData(1)]
    public void Ends_at_its_target_however_near_that_is(float distance)
    {
        _hand.Position = new(3, 1, 0);
        _target.Position = new(3, 1, distance);
        var timeline = AddTimelineWeb();
        var track = new MathWebTrack(timeline, new MathWebClip(0, 1, WebState.Spawned, new MathWebData { WaveAmplitude = default })
        {
            SpawnAnchor = _hand, ConnectionAnchor = _target,
        });
        track.Update(0.5f);
        AssertEndsBetween(timeline.WebCone);

        var web = Shoot();
        for (var frame = 0; frame < 40; frame++)
        {
            _arena.Step();
            AssertEndsBetween(web.WebCone);
        }

        void AssertEndsBetween(IWebConeEffect cone)
        {
            Assert.Equal(new(3, 1, 0), cone.Position with { Z = 0 }, Near);
            Assert.InRange(cone.Position.Z, 0, distance);
            Assert.Equal(Vector3.UnitZ, ((WebConeEffect)cone).Transform.Forward, Near);
        }
    }

    [Fact]
    public void Falls_only_where_it_was_let_go_fades_and_is_gone()
    {
        var web = Shoot();
        var ends = 0;
        ((IWebRenderer)web).OnDestroyed += () => ends++;
        _arena.Step(40);
        web.Despawn(detachStart: true, detachFinish: false);
        _arena.Step(30);
        Assert.Equal(new Vector3(0, -4, 0), web.Start, Near);
        Assert.Equal(new Vector3(0, 1, 10), web.Finish, Near);
        Assert.Equal(0.5f, web.Line.Color.A, 1e-3f);

        _arena.Step(31);
        web.Destroy();
        Assert.Equal((1, false), (ends, web.IsAlive()));
    }

    [Fact]
    public void All_webs_of_a_level_can_be_cleared_without_a_word()
    {
        var webs = new[] { Shoot(), Shoot() };
        ((IWebRenderer)webs[0]).OnDestroyed += () => Assert.Fail("Nobody should be told.");
        _spawner.ClearAll();
        Assert.DoesNotContain(webs, web => web.IsAlive());
        _arena.Step(2);
        Assert.Empty(_arena.Log.Lines);
    }

    /// <summary>Growing half way, holding, falling from where it held.</summary>
    [Fact]
    public void A_written_scene_leads_a_web_through_its_life()
    {
        var controller = AddTimelineWeb();
        var web = controller.Object.Require<MathWeb>();
        var look = new MathWebData { WaveAmplitude = default, PointsDensity = 5, Gravity = 10 };
        var track = new MathWebTrack(
            controller,
            new MathWebClip(0, 1, WebState.Spawn, look) { SpawnAnchor = _hand, ConnectionAnchor = _target, EaseIn = 1 },
            new MathWebClip(1, 1, WebState.Spawned, look) { SpawnAnchor = _hand, ConnectionAnchor = _target },
            new MathWebClip(2, 1, WebState.Destroy, look) { SpawnAnchor = _target, ConnectionAnchor = _hand, EaseOut = 1 });

        track.Update(0.5f / 3);
        Assert.Equal((0.5f, WebState.Spawn), (web.Line.Color.A, controller.State));
        Assert.InRange(web.Line.Points[^1].Z, 4.5f, 5);

        track.Update(1.5f / 3);
        Assert.InRange(web.Line.Points[^1].Z, 9.5f, 10);

        track.Update(2.5f / 3);
        Assert.Equal(new Vector3(0, -4, 0), web.Line.Points[0], Near);
        track.Leave();
        Assert.Equal(0, web.Line.Color.A);
    }

    [Fact]
    public void A_timeline_that_ends_hides_the_cone_even_while_it_opens()
    {
        var controller = AddTimelineWeb();
        var cone = (WebConeEffect)controller.WebCone;
        var track = new MathWebTrack(
            controller, new MathWebClip(0, 1, WebState.Spawn, new MathWebData()) { SpawnAnchor = _hand, ConnectionAnchor = _target });
        track.Update(0.5f);
        Assert.Equal(1, cone.Material.GetColor(WebConeEffect.TintColor).A);

        track.Leave();
        _arena.Step(20);
        Assert.Equal(0, cone.Material.GetColor(WebConeEffect.TintColor).A);
    }

    [Fact]
    public void A_released_timeline_web_follows_the_ends_of_an_attached_clip_that_it_overlaps()
    {
        var controller = AddTimelineWeb();
        var preset = new MathWebBehaviourPreset();
        preset.CloneFrom(new MathWebData { Gravity = 10 });
        var track = new MathWebTrack(
            controller,
            new MathWebClip(0, 1, WebState.Spawned, preset) { SpawnAnchor = _hand, ConnectionAnchor = _target },
            new MathWebClip(0, 1, WebState.Destroy, preset) { EaseOut = 1 });
        track.Update(0.5f);
        Assert.Equal(_hand.Position - new Vector3(0, 5, 0), controller.Start, Near);
        Assert.Equal(_target.Position - new Vector3(0, 5, 0), controller.Finish, Near);
    }

    [Fact]
    public void The_debug_controller_spawns_and_releases_a_web_by_keys()
    {
        var keys = new ScriptedInput();
        _arena.World.Input.Device = keys;
        var web = (MathWeb)_spawner.Spawn();
        _hand.Object.Add(new MathWebController
        {
            WebFrom = _hand, WebTo = _target, Web = web, KeyConfig = [new(EventAction.SpawnWeb, Key.W), new(EventAction.DespawnWeb, Key.S)],
        });
        _hand.Object.SetActive(true);
        keys.Hold(Key.W);
        _arena.Step(40);
        Assert.Equal(WebState.Spawned, web.State);

        keys.Hold(Key.S);
        _arena.Step(2);
        Assert.False(web.IsAlive());
    }

    private TimelineMathWebController AddTimelineWeb()
    {
        var root = new SceneObject(_arena.World, "scene");
        BuildWeb(root);
        var web = root.Require<MathWeb>();
        var controller = root.Add(new TimelineMathWebController { Line = web.Line, WebCone = web.WebCone });
        root.SetActive(true);
        return controller;
    }

    private static bool Near(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 1e-3f;

    private MathWeb Shoot()
    {
        var web = (MathWeb)_spawner.Spawn();
        web.Shoot(_hand, _target);
        return web;
    }

    private Transform Place(Vector3 position)
    {
        var place = new SceneObject(_arena.World, "place");
        place.Transform.Position = position;
        return place.Transform;
    }

    private static void BuildWeb(SceneObject root)
    {
        var key = new WebConeAnimationKeyData(Vector3.One, Engine.Maths.Color.White);
        var animation = new WebConeAnimationData(key, key, Engine.Maths.Curve.Constant(1));
        var cone = new WebConeEffect
        {
            Material = new((WebConeEffect.TintColor, Vector4.One)),
            Height = ConeHeight, AnimationDuration = 0.1f, OnSpawn = animation, OnDestroy = animation,
        };
        new SceneObject(root, "cone").Add(cone);
        var line = new LineDrawer();
        root.Add(line);
        root.Add(new MathWeb { Line = line, WebCone = cone });
    }
}
