/*
 * Checks that events in windows and battles cause the right sounds, and that music and ambience
 * react to the game. Window tests run on a stage from CreateStage, the others on a FlowFixture
 * that plays a level. A SoundLog collects the keys of played sounds, and Take hands them over and
 * empties it. Tests therefore call Take once just before the action, to discard earlier sounds,
 * and again after it.
 */
using Arena.Content.Sounds;
using Arena.Content.Tests.Flow;
using Arena.Content.Tests.Interface;
using Arena.Engine.Audio;
using Arena.Engine.Interface.Controls;
using Arena.Game.App.States;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Levels.Enemies;
using Arena.Game.Services.Ads;

namespace Arena.Content.Tests.Sounds;

public class GameSoundTests
{
    [Theory]
    [MemberData(nameof(WindowSetTests.WindowNames), MemberType = typeof(WindowSetTests))]
    public void Every_button_is_heard(string name)
    {
        var (stage, log) = CreateStage();
        stage.OpenSample(stage.Windows.Single(window => window.Template.Name == name));
        // Gives the window time to open before its buttons are collected.
        stage.Step(0.5f);
        var buttons = new List<Button>();
        stage.World.Interface.Canvases[0].Object.GetAll(buttons);
        Assert.All(buttons.Where(button => button.IsInteractable), button =>
        {
            // Emptied for each button, so that the press of the one before can't count for this
            // one.
            log.Take();
            button.OnPointerEnter(default!);
            button.OnPointerDown(default!);
            Assert.True(log.Take().Contains(Sfx.UiPress), $"{button.Object} is silent.");
        });
    }

    [Fact]
    public void A_click_that_closes_a_popup_has_a_sound_of_its_own()
    {
        var (stage, log) = CreateStage();
        stage.Open<SettingsPopupViewModel>();
        stage.Step(0.5f);
        log.Take();
        stage.View<SettingsPopupView>().BackBtn.Click();
        Assert.Contains(Sfx.UiClose, log.Take());
    }

    [Fact]
    public void A_case_rings_when_it_is_opened_and_its_coins_climb_a_scale()
    {
        var (stage, log) = CreateStage();
        stage.Open<CashPopupViewModel>();
        // The second visit shows that the scale starts again from its first note.
        for (var visit = 0; visit < 2; visit++)
        {
            stage.PlayUntil(visit == 0 ? 3 : 6);
            var screen = stage.Open<LevelRewardsHyperCasualCasesViewModel>();
            stage.Step(2);
            // Opening the screen alone must not ring; only the click on a case may.
            Assert.DoesNotContain(Sfx.UiPurchase, log.Take());

            screen.Cases[0].Click.Execute(screen.Cases[0]);
            stage.Step(2);
            // Other sounds may be present too. As sets have no order, this proves that both notes
            // were played, not which came first.
            Assert.Superset(new HashSet<string> { Sfx.UiPurchase, Sfx.UiReward[0], Sfx.UiReward[1] }, log.Take().ToHashSet());
            screen.Hide.Execute(null);
            stage.Step(1);
        }
    }

    [Fact]
    public void Defeat_revival_a_hint_and_victory_are_heard()
    {
        // The moments build on one another in a single flow: the revival needs the defeat before
        // it, and the victory needs the revived hero. Zero seconds means that the sound must come
        // with the act itself.
        var flow = new FlowFixture(level: 2).Fight();
        var log = new SoundLog(flow.World);
        (Action Act, float Seconds, string Sound)[] moments =
        [
            (() => flow.Lose(), 0, "playerDeath"),
            (() => flow.Get<IHintService>().Show(default, "no"), 0.2f, Sfx.UiError),
            (flow.Model<RespawnViewModel>().WatchAdButton.Click.Execute, 9, Sfx.PowerHealing),
            (flow.Win, 0, Sfx.LevelWon),
        ];
        foreach (var (act, seconds, sound) in moments)
        {
            log.Take();
            act();
            flow.Step(seconds);
            Assert.True(log.Take().Contains(sound), $"No {sound} in {flow.State}. {flow.Log.Errors.FirstOrDefault()}");
        }
    }

    [Fact]
    public void Music_steps_back_for_fanfares_and_grows_with_the_number_of_enemies()
    {
        var flow = new FlowFixture(level: 2).Fight();
        var sources = new List<AudioSource>();
        flow.World.Objects.Find<MusicManager>()!.Object.GetAll(sources);
        flow.Get<ISoundsManager>().Play(Sfx.LevelWon);
        var fanfare = flow.World.Objects.FindNamed(Sfx.LevelWon)!.Require<AudioSource>();
        // The group that the fanfare ducks must be the very group the music plays in, or the music
        // would not step back.
        Assert.All(sources, source => Assert.Same(fanfare.Group!.Ducks, source.Group));

        var battle = (MusicClip)sources[0].Clip!;
        var enemies = flow.Get<IActiveEnemyProvider>();
        // Six enemies or more give full intensity: 3 give 0.5, and 9 are capped at 1.
        Assert.Equal(Math.Min(1, enemies.ActiveEnemy.Count / 6f), battle.Intensity, 0.01f);
        // Iterates over a copy, because disabling an enemy changes the collection.
        foreach (var enemy in enemies.ActiveEnemy.ToList()) enemies.DisableEnemy(enemy);
        flow.Step(0.1f);
        Assert.Equal(0, battle.Intensity);
    }

    [Fact]
    public void An_arena_has_its_ambience_and_the_switch_silences_it()
    {
        var flow = new FlowFixture(level: 2).SkipTo<GamePreparedState>();
        var source = flow.World.Objects.FindNamed("ambience")!.Require<AudioSource>();
        // Compared as a pair, so that a failure shows both values.
        Assert.Equal((true, false), (source.IsPlaying, source.IsMuted));

        flow.Get<ISoundsManager>().Enabled = false;
        // The switch need not act at once; it has a tenth of a second.
        flow.Step(0.1f);
        Assert.True(source.IsMuted);
    }

    private static (WindowStage Stage, SoundLog Log) CreateStage()
    {
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new(typeof(GameSoundTests).Assembly));
        return (stage, new(stage.World));
    }
}
