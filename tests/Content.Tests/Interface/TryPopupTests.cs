using Arena.Common.Metagame.Services;
using Arena.Game.Services.Ads;

namespace Arena.Content.Tests.Interface;

public class TryPopupTests
{
    private const int YoYoLevel = 3;
    private const int VanguardLevel = 7;
    private const float AdSeconds = 7;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_skill_is_lent_only_for_a_watched_advertisement(bool watches)
    {
        var stage = StageAt(YoYoLevel);
        var hidden = 0;
        stage.Open<TrySkillViewModel>().Hide.AddListener(_ => hidden++);
        var view = stage.View<TrySkillView>();
        var button = watches ? view.WatchButton : view.CloseButton;
        button.Click();
        button.Click();
        stage.Step(AdSeconds);
        Assert.Equal((watches, 1), (stage.Resolve<ISkillService>().IsObtained(LynxHero.Id, YoYo.Id), hidden));
    }

    [Fact]
    public void A_skill_that_the_hero_has_is_not_offered()
    {
        var stage = StageAt(YoYoLevel);
        stage.Resolve<ISkillService>().ObtainTemporary(YoYo.Id);
        var hidden = 0;
        stage.Model<TrySkillViewModel>().Hide.AddListener(_ => hidden++);
        stage.Open<TrySkillViewModel>();
        Assert.Equal((false, 1), (stage.View<TrySkillView>().Object.IsActive, hidden));
    }

    [Theory]
    [InlineData(true, "Vanguard")]
    [InlineData(false, "Lynx")]
    public void The_guest_plays_the_level_only_after_a_watched_advertisement(bool watches, string hero)
    {
        var stage = StageAt(VanguardLevel);
        stage.Open<TryPromoCharacterViewModel>();
        var view = stage.View<TryPromoCharacterView>();
        (watches ? view.TryButton : view.SkipButton).Click();
        stage.Step(AdSeconds);
        Assert.Equal((hero, false), ($"{stage.Resolve<ICharacterService>().GetSelected()!.Id}", view.Object.IsActive));
    }

    private static WindowStage StageAt(int level)
    {
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new(typeof(TryPopupTests).Assembly), level);
        stage.Resolve<IAdsService>().Initialize(null);
        stage.Step(0.5f);
        return stage;
    }
}
