using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Content.Sounds;
using Arena.Content.Texts;
using Arena.Engine.Composition;
using Arena.Engine.Signals;
using Arena.Game.Cameras;
using Arena.Game.Foundation;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Foundation.Values;

namespace Arena.Content.Tests;

/// <summary>The foundation with the content that it has in the game.</summary>
public class FoundationTests
{
    private readonly MemoryLogger _log = new();
    private readonly ScriptedInput _player = new();
    private readonly GameSet _set = new(typeof(GameSet).Assembly, new(LanguageCode.Russian));
    private readonly World _world;
    private readonly Container _container = new();

    public FoundationTests()
    {
        _world = new(new() { Logger = _log, Layers = ArenaLayers.CreateTable() });
        _world.Input.Device = _player;
        _container.Instance(_world);
        _container.Instance<IPreferenceStore>(new MemoryStore());
        var config = _set.Settings.GameConfig;
        _container.Instance<IGameConfigProvider>(new Provider(config));
        _container.Single<GameFeaturesConfiguration>().AsInterfaces();
        _container.Install(new FoundationInstaller(_set.Content.Foundation), new CameraManagerInstaller(_set.Content.Cameras));
        _world.Loop.Run(_container);
    }

    [Fact]
    public void A_player_runs_where_he_looks_and_hears_his_blows()
    {
        var hero = new SceneObject(_world, "hero");
        hero.SetActive(true);
        var cameras = (CameraManager)_container.Resolve<ICameraManager>();
        cameras.PlayerCamera.FreeLook.Follow = hero.Transform;
        cameras.SetCamera(CameraType.Game);
        var sounds = _container.Resolve<ISoundsManager>();
        foreach (var clip in _set.Sounds["hit.light"]) clip.Make();
        var signals = _container.Resolve<SignalBus>();
        signals.Subscribe<DirectionInputSignal>(signal =>
        {
            var way = CameraUtility.ConvertToCameraDirection(signal.Direction, cameras.PlayerCamera.Forward);
            hero.Transform.Position += way.OnGround() / 12;
        });
        signals.Subscribe<ButtonInputSignal>(signal =>
        {
            if (signal is { ActionName: "Attack", State: ButtonState.PRESS }) sounds.Play("hit.light", hero.Transform.Position);
        });

        cameras.PlayerCamera.AxisRotations = new(90, 0.5f);
        _world.Loop.StepFrames(1);
        _player.Hold(Key.W);
        _player.Hold(Key.MouseLeft);
        _world.Loop.StepFrames(2);
        Assert.Equal(1, _world.Mixer.PlayingCount);

        _world.Loop.StepFrames(58);
        Assert.InRange(hero.Transform.Position.X, 4.5f, 5.1f);
        Assert.InRange(hero.Transform.Position.Z, -0.1f, 0.1f);
        Assert.True(_world.Drawing.MainCamera!.InCameraView(hero.Transform.Position + Vector3.UnitY, 0.5f, 0.5f));
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void The_mouse_turns_the_view_while_it_is_the_games()
    {
        var cameras = (CameraManager)_container.Resolve<ICameraManager>();
        cameras.SetCamera(CameraType.Game);
        var look = _container.Resolve<PlayerLook>();
        _player.PointerMovement = new(100, 50);
        Look();
        Assert.Equal(0, cameras.PlayerCamera.AxisRotations.X);

        _player.IsCursorLocked = true;
        Look();
        Assert.InRange(cameras.PlayerCamera.AxisRotations.X, 5, 15);
        Assert.InRange(cameras.PlayerCamera.AxisRotations.Y - cameras.PlayerCamera.BaseRotation.Y, 0.02f, 0.2f);

        void Look()
        {
            _world.Loop.StepFrames(1);
            look.Turn();
            _world.Loop.StepFrames(1);
        }
    }

    [Fact]
    public void A_blow_brings_the_battle_nearer_for_a_moment()
    {
        _container.Resolve<ICameraManager>().SetCamera(CameraType.Game);
        _world.Loop.StepFrames(90);
        var camera = _world.Drawing.MainCamera!;
        var before = camera.FieldOfView;

        camera.Object.Get<ICameraZoomController>()!.Zoom(new() { Duration = 0.5f, Zoom = -0.5f, ZoomCurve = Curve.Constant(1) });
        _world.Loop.StepFrames(10);
        Assert.InRange(camera.FieldOfView, before - 8, before - 3);
        _world.Loop.StepFrames(30);
        Assert.Equal(before, camera.FieldOfView, 3);
    }

    [Theory]
    [InlineData("throwTrail")]
    [InlineData("throwTrailWeapon")]
    [InlineData("defendEffect")]
    [InlineData("dustLandEffect")]
    [InlineData("healthEffect")]
    [InlineData("vampirismEffect")]
    public void The_battle_finds_what_it_asks_for_by_name(string key)
    {
        var element = _container.Resolve<IPoolsManager>().RetrieveElement<ProgressivePoolObject>(key);
        Assert.NotNull(element);
        _world.Loop.StepFrames(1);
        Assert.Empty(_log.Lines);
    }

    [Fact]
    public void Every_effect_ends_within_its_time_and_is_used_again()
    {
        var effects = _container.Resolve<IEffectsPoolsManger>();
        foreach (var tag in EffectBook.All.Select(recipe => recipe.Name).Append("hitEffect"))
        {
            var effect = effects.RetrieveElement<EffectPoolableElement>(tag, made => made.Lifetime = 0.5f);
            _world.Loop.StepFrames(35);
            Assert.Same(effect, effects.RetrieveElement<EffectPoolableElement>(tag));
        }
    }

    [Fact]
    public void Every_setting_of_sound_names_something_that_is_there()
    {
        var themes = SoundTable.Themes();
        var songs = _set.Sounds.Songs.Select(song => song.Name).ToList();
        string[] played = [themes.MainTheme, themes.GetBattleTheme(isBoss: false), themes.GetBattleTheme(isBoss: true)];
        Assert.All(played, theme => Assert.Contains(theme, songs));
        Assert.Contains(SoundTable.Create(_set.Sounds).Sounds, sound => sound.Key == "playerDeath");
    }

    [Fact]
    public void A_player_reads_his_own_language()
    {
        var languages = _container.Resolve<LanguageController>();
        var name = Languages.Phrases().GetFrase("Hero.Lynx")!;
        Assert.Equal("Рысь", name.GetValue(languages));
        languages.SetLanguage(LanguageCode.English);
        Assert.NotEqual("Рысь", name.GetValue(languages));
    }

    private sealed class Provider(GameConfig config) : IGameConfigProvider
    {
        public GameConfig Get() => config;
    }
}
