using Arena.Common.Metagame.Services;
using Arena.Game.App.States;
using Arena.Game.Services;
using Arena.Game.Tutorial;

namespace Arena.Content.Tests.Flow;

/// <summary>Follows the arrow by pressing the button that lies under its tip.</summary>
public class TutorialTests
{
    private readonly FlowFixture _flow = new FlowFixture(level: 2).SkipTo<GamePreparedState>();

    [Fact]
    public void The_arrow_leads_to_a_skill_and_back_and_later_to_the_second_hero()
    {
        Assert.Equal(4, FollowArrow());
        Assert.True(_flow.Get<ISkillService>().IsObtained(LynxHero.Id, CatAndMouse.Id));
        Assert.True(_flow.Model<MainScreenViewModel>().IsShown);
        var steps = _flow.Events.Where(sent => sent.Name == "ActivateTutorialStep").Select(sent => sent.Parameters);
        Assert.Equal(
            ["LearnSkill 0", "LearnSkill 1", "LearnSkill 2", "BackToLobby 0"],
            steps.Select(step => $"{step["TutorialId"]} {step["StepIndex"]}").Distinct());

        _flow.Game.SkipTo(2, JesterHero.Id);
        _flow.Get<ICharactersProvider>().TrySelectCharacter(LynxHero.Id);
        _flow.Fight().Win();
        _flow.SkipTo<GamePreparedState>();
        Assert.Equal(2, FollowArrow());
        Assert.Equal(JesterHero.Id, _flow.Get<ICharactersProvider>().SelectedCharacter!.Id);
        Assert.Equal(3, _flow.Get<TutorialController>().GetCompletedSequences().Count);
        Assert.Empty(_flow.Log.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void There_is_no_arrow_to_a_skill_that_is_bought_or_too_dear(bool isBought)
    {
        _flow.Get<ISkillService>().Obtain(LynxHero.Id, isBought ? CatAndMouse.Id : ReelIn.Id);
        Assert.Equal(0, FollowArrow());
        _flow.Get<IInventoryService>().AddCash(new(200));
        Assert.Equal(isBought ? 0 : 4, FollowArrow());
    }

    /// <summary>Returns the number of presses.</summary>
    private int FollowArrow()
    {
        var canvas = _flow.World.Interface.Canvases[0];
        var arrow = canvas.Object.GetInChildren<TutorialArrowView>()!.Arrow;
        var presses = 0;
        for (_flow.Step(2); arrow.Object.IsActive && presses < 10; _flow.Step(2), presses++)
        {
            var beyondTip = arrow.Position + arrow.Right * 20;
            _flow.Input.PointerPosition = canvas.ToScreen(new(beyondTip.X, beyondTip.Y));
            _flow.Step(0.05f);
            _flow.Press(Key.MouseLeft);
        }

        return presses;
    }
}
