using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Loop;
using Arena.Game.AfterLevel;
using Arena.Game.App.States;
using Arena.Game.Services;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Flow;

public class LobbyTests
{
    [Fact]
    public void Play_waits_for_the_hero_who_was_selected_last()
    {
        var flow = new FlowFixture(level: 2).SkipTo<GamePreparedState>();
        flow.Game.SkipTo(2, JesterHero.Id);
        var heroes = flow.Get<ICharactersProvider>();
        heroes.TrySelectCharacter(JesterHero.Id);
        heroes.TrySelectCharacter(LynxHero.Id);
        heroes.TrySelectCharacter(JesterHero.Id);
        flow.Model<MainScreenViewModel>().PlayCampaign.Execute();
        flow.Model<MainScreenViewModel>().PlayCampaign.Execute();
        flow.SkipTo<GameLoopState>().Step(0.5f);

        Assert.Equal((JesterHero.Id, true), ((CharacterId)flow.Hero.Stats.Preset.Id, flow.Hero.IsActive));
        Assert.Single(flow.Log.Lines, line => line.Message.StartsWith("Level 2 begins"));
        Assert.Empty(flow.Log.Errors);
    }

    [Fact]
    public void A_skill_bought_in_the_lobby_is_there_in_the_battle_and_a_lent_one_only_there()
    {
        var flow = new FlowFixture(level: 3).SkipTo<GamePreparedState>();
        var (hero, skills) = (flow.Hero, flow.Get<ISkillService>());
        var before = hero.CombatManager.ActiveSkills.AllSkills.Count();
        flow.Get<ICharactersProvider>().TrySelectCharacter(LynxHero.Id);
        skills.Obtain(LynxHero.Id, Pounce.Id);
        flow.Model<MainScreenViewModel>().PlayCampaign.Execute();
        Assert.True(flow.Model<TrySkillViewModel>().IsShown);
        skills.ObtainTemporary(YoYo.Id);
        flow.SkipTo<GameLoopState>();

        Assert.Same(hero, flow.Hero);
        Assert.True(hero.CombatManager.ActiveSkills.AllSkills.Count() > before);
        flow.Win();
        Assert.Equal((true, false), (skills.IsObtained(LynxHero.Id, Pounce.Id), skills.IsObtained(LynxHero.Id, YoYo.Id)));
    }

    [Fact]
    public void The_click_on_play_is_no_attack_and_the_hero_turns_to_the_arena()
    {
        var flow = new FlowFixture(level: 2).SkipTo<GamePreparedState>();
        flow.Step(1);
        var started = 0;
        flow.Hero.Events.Subscribe<SkillStartSignal>(() => started++);
        var canvas = flow.World.Interface.Canvases[0];
        var play = canvas.Object.GetInChildren<MainScreenView>()!.PlayCampaignBtn;
        flow.Input.PointerPosition = canvas.ToScreen(play.Object.Rectangle().CanvasArea.Center);
        Assert.True(flow.Hero.Body.Forward.Z < -0.9f);

        flow.Press(Key.MouseLeft);
        flow.Step(0.5f);
        Assert.IsType<GameLoopState>(flow.State);
        Assert.Equal(0, started);
        Assert.True(flow.Hero.Body.Forward.Z > 0.9f);
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData("yesterday", true)]
    [InlineData("9223372036854775807", true)]
    [InlineData("23", false)]
    [InlineData("24", true)]
    public void A_review_is_asked_for_at_a_listed_level_after_a_win_once_a_day(string? lastTime, bool isDue)
    {
        var (saved, time) = (new MemoryStore(), new HandTurnedTime());
        if (int.TryParse(lastTime, out var hoursAgo)) lastTime = $"{time.GetUtcNow().UtcDateTime.AddHours(-hoursAgo).ToBinary()}";
        if (lastTime is not null) saved.SetText("RateUsShowDate", lastTime);
        var game = new ArenaGame(ArenaGame.CreateWorld(1, new MemoryLogger(), time), saved, new(typeof(LobbyTests).Assembly));
        game.Open(level: 6);
        var rateUs = game.Container.Create<RateUsService>();
        Assert.False(rateUs.NeedShowRateUs);

        game.Container.Resolve<ICampaignStatsProvider>().IncrementLevelInSession();
        Assert.Equal(isDue, rateUs.NeedShowRateUs);
        rateUs.TryShowRateUs();
        Assert.False(rateUs.NeedShowRateUs);
    }
}
