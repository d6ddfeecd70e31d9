using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Game.Foundation.Localization;
using SkillUpgradeState = Arena.Game.UI.Views.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Arena.Content.Tests.Interface;

public class SkillsScreenTests
{
    private readonly MemoryLogger _log = new();
    private readonly WindowStage _stage;
    private readonly SkillsScreenViewModel _screen;

    public SkillsScreenTests()
    {
        _stage = new(ArenaGame.CreateWorld(seed: 1, _log), new(typeof(SkillsScreenTests).Assembly), level: 1);
        _screen = _stage.Open<SkillsScreenViewModel>();
        _stage.Step(0.5f);
    }

    private IInventoryService Inventory => _stage.Resolve<IInventoryService>();
    private SkillDetailsView Details => _stage.View<SkillDetailsView>();
    private IEnumerable<SkillViewModel> Nodes => _screen.SkillTreeViewModel.Skills.SelectMany(tier => tier);
    private bool IsPointerFree => _stage.World.Interface.Pointer.IsEnabled;

    [Fact]
    public void The_scroll_hint_shows_only_while_the_description_goes_on_below()
    {
        Select(ZipKick.Id);
        var about = Details.Root.GetInChildren<ScrollArea>()!.Content.Object.Require<Label>();
        var more = Details.ScrollHint!.GetChild(0);
        Assert.False(Show("Short."));
        Assert.True(Show(string.Join(' ', Enumerable.Repeat("Far too long.", 20))));

        more.Require<Button>().Click();
        Assert.False(Show(about.Text));
        Assert.True(Show(about.Text + " And the next one starts at its top."));

        bool Show(string text)
        {
            about.Text = text;
            _stage.Step(0.1f);
            return more.IsActive;
        }
    }

    [Fact]
    public void A_skill_is_paid_once_when_its_animation_ends_and_opens_its_children()
    {
        Inventory.AddCash(new(1000));
        var (cash, obtained) = (Inventory.GetCash().Amount, _screen.SkillTreeViewModel.ObtainedSkillsCount.Value);
        Select(ReelIn.Id);
        Assert.Equal($"{ReelIn.Skill.Price}", Details.PriceTag.Text);
        Details.UnlockButton.Click();
        Details.UnlockButton.Click();
        _stage.Step(0.5f);
        Assert.Equal((cash, false), (Inventory.GetCash().Amount, IsPointerFree));
        Assert.Equal(SkillUpgradeState.Locked, Node(YoYo.Id).SkillIconViewModel.SkillState.Value);

        _stage.Step(1);
        Assert.Equal((cash - ReelIn.Skill.Price, true), (Inventory.GetCash().Amount, IsPointerFree));
        Assert.Equal(SkillUpgradeState.MaxLevel, Node(ReelIn.Id).SkillIconViewModel.SkillState.Value);
        Assert.True(Node(YoYo.Id).CanUpgradeSkill.Value);
        Assert.Equal($"SKILLS {obtained + 1}/{Nodes.Count()}", _stage.View<SkillTreeView>().SkillsCountLabel.Text);

        // The state is the same as before the purchase, and the button has to come back all the same.
        Select(YoYo.Id);
        Assert.True(Details.UnlockButton.Object.IsActive);
        Details.BackButton.Click();
        Assert.False(Details.Root.IsActive);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void Leaving_during_the_animation_buys_nothing_and_frees_the_pointer()
    {
        Inventory.AddCash(new(1000));
        Select(ReelIn.Id);
        Details.UnlockButton.Click();
        _stage.Step(0.2f);
        _screen.Hide.Execute(null);
        _stage.Step(2);
        Assert.True(IsPointerFree);
        Assert.False(_stage.Resolve<ISkillService>().IsObtained(LynxHero.Id, ReelIn.Id));
    }

    [Fact]
    public void A_skill_that_costs_too_much_opens_the_shop()
    {
        var wasAsked = false;
        _stage.Model<CashShopPopupViewModel>().TryShow.AddListener(_ => wasAsked = true);
        Assert.True(Inventory.GetCash().Amount < ReelIn.Skill.Price);
        Select(ReelIn.Id);
        Details.UnlockButton.Click();
        Assert.True(wasAsked && IsPointerFree);
        Assert.False(_screen.SkillTreeViewModel.SkillDetailsViewModel.CanPay.Value);
        Inventory.AddCash(new(ReelIn.Skill.Price));
        Assert.True(_screen.SkillTreeViewModel.SkillDetailsViewModel.CanPay.Value);
    }

    [Fact]
    public void The_buttons_of_a_skill_are_named_in_the_players_language()
    {
        _stage.Resolve<LanguageController>().SetLanguage(LanguageCode.Russian);
        Inventory.AddCash(new(1_000_000));
        _stage.Resolve<ICharacterService>().Obtain(JesterHero.Id);
        var heroes = _stage.Open<SkillsScreenViewModel>().CharacterSelectViewModel.Characters;
        heroes[1].TrySelect.Execute(heroes[1].CharacterId.Value);
        Select(BananaPeel.Id);
        _stage.Step(0.1f);
        var words = new List<Label>();
        Details.CombosParent.Object.GetAll(words);
        Assert.Equal(["НАЖМИ", "ПРОБЕЛ"], words.Select(word => word.Text));
    }

    [Fact]
    public void A_hero_who_joined_gets_one_button_that_shows_his_tree()
    {
        _screen.Hide.Execute(null);
        Inventory.AddCash(new(1_000_000));
        _stage.Resolve<ICharacterService>().Obtain(JesterHero.Id);
        for (var i = 0; i < 2; i++) _stage.Open<SkillsScreenViewModel>();
        var strip = _stage.View<CharacterSelectView>();
        Assert.Equal((3, 2), (strip.Object.ChildCount, strip.LockedCharacterSlotButton.SiblingIndex));

        strip.Object.GetChild(1).Require<CharacterSelectButtonView>().SelectButton.Click();
        Assert.Equal([false, true], _screen.CharacterSelectViewModel.Characters.Select(button => button.IsSelected.Value));
        Assert.Equal("Jester", _screen.PreviewCharacterViewModel.Name.Value);
        Assert.Equal(JesterHero.Definition.Skills.Select(skill => $"{skill.Id}").Order(), Nodes.Select(node => node.SkillId.Value).Order());
        Assert.False(Details.Root.IsActive);
    }

    [Fact]
    public void The_screen_of_a_hero_without_any_skill_opens_empty()
    {
        var set = new GameSet(typeof(SkillsScreenTests).Assembly);
        foreach (var skill in set.Settings.GameConfig.SkillSet) skill.IsHidden = true;
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, _log), set, level: 1);

        var screen = stage.Open<SkillsScreenViewModel>();
        stage.Resolve<IInventoryService>().AddCash(new(1000));
        stage.Step(0.1f);

        Assert.Empty(screen.SkillTreeViewModel.Skills);
        Assert.False(stage.View<SkillDetailsView>().Root.IsActive);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void No_two_nodes_of_any_tree_overlap_and_all_of_them_can_be_reached()
    {
        Inventory.AddCash(new(100_000_000));
        foreach (var hero in HeroList.All.Skip(1)) _stage.Resolve<ICharacterService>().Obtain(hero.Id);
        _stage.Open<SkillsScreenViewModel>();
        Assert.All(_screen.CharacterSelectViewModel.Characters, hero =>
        {
            hero.TrySelect.Execute(hero.CharacterId.Value);
            Select(new(Nodes.First().SkillId.Value));
            _stage.Step(0.5f);
            _stage.View<SkillTreeView>().ScrollView.HorizontalPosition = 1;
            var areas = Nodes.Select(node => node.SceneObject.Value!.Rectangle().CanvasArea).ToList();
            Assert.All(areas, area => Assert.Single(areas, other => !area.Common(other).IsEmpty));
            Assert.True(areas.Max(area => area.Max.X) < Details.Root.Rectangle().CanvasArea.Min.X);
        });
    }

    private SkillViewModel Node(SkillId skill) => Nodes.First(node => node.SkillId.Value == $"{skill}");

    private void Select(SkillId skill) => Node(skill).View.Value!.Button.Click();
}
