/*
 * Checks what players see of their heroes: who is in the roster, who is on show, the skill badges
 * and the outcome of unlocking. The tests run on an opened game from TestMeta, change it through
 * services or Grant, and then read providers, live amounts or recorded events. Many expectations
 * depend on the order of the steps, since each step builds on the state the one before it left.
 */
using Arena.Common.Metagame.Services;
using Arena.Game.Progress.Roster;
using Arena.Game.Services;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Game.Tests.Progress;

public class RosterTests
{
    private readonly TestMeta _meta = TestMeta.Open();

    [Fact]
    public void A_hero_on_trial_is_gone_from_the_roster_afterwards()
    {
        // The info object is fetched once and read again after each change, so it has to follow
        // the game state rather than hold a snapshot.
        var titan = _meta.Get<ICharactersProvider>().GetInfo(Titan)!;
        Assert.False(titan.IsObtained);

        Grant(new TemporaryCharacterContent(Titan, 2));
        Assert.Equal((true, 2), (titan.IsObtained, titan.CurrentLevel.Value));
        _meta.Get<ICharacterService>().RemoveAllTemporary();
        // The end of the trial takes the level back to 0 as well, and the permanent grant below
        // then starts at its own level 1.
        Assert.Equal((false, 0), (titan.IsObtained, titan.CurrentLevel.Value));

        Grant(new CharacterContent(Titan, 1));
        Assert.Equal((true, 1), (titan.IsObtained, titan.CurrentLevel.Value));
    }

    [Fact]
    public void Screens_can_show_a_hero_who_cannot_be_played()
    {
        var heroes = _meta.Get<ICharactersProvider>();
        var shown = _meta.Get<IViewCharactersProvider>();
        var heard = new List<string>();
        heroes.CharacterSelected += info => heard.Add($"played {info.Id}");
        shown.CharacterSelected += info => heard.Add($"shown {info.Id}");

        // Titan is not obtained, so the roster refuses him and raises no event, while the view
        // accepts him and leaves the roster's choice alone.
        Assert.False(heroes.TrySelectCharacter(Titan));
        Assert.True(shown.TrySelectCharacter(Titan));
        Assert.Equal((Lynx, Titan), (heroes.SelectedCharacter!.Id, shown.SelectedCharacter!.Id));
        Assert.False(shown.TrySelectCharacter(new("Nobody")));
        Assert.True(shown.TrySelectCharacter(Lynx));

        // Lynx can be played, so choosing her in the view also selects her in the roster, and the
        // view reports her both before and after that. Its listeners must bear being told twice.
        Assert.Equal(["shown Titan", "shown Lynx", "played Lynx", "shown Lynx"], heard);
        // The view does not list Titan, although it let him be selected by id.
        Assert.Equal([Lynx], shown.AllCharacters.Select(info => info.Id));
        Assert.Equal([Lynx, Titan], heroes.AllCharacters.Select(info => info.Id));
    }

    [Fact]
    public void Badges_count_the_skills_that_can_be_learnt_now()
    {
        // Both amounts are fetched before Initialize and read after it, so they are live values
        // and not counts taken once.
        var total = _meta.Get<IVisualNotificationsService>().GetAmount("TotalAvailableCharacterSkillsUpgrades");
        var ofLynx = _meta.Get<IVisualNotificationsService>().GetAmount("Lynx_skills");
        _meta.Get<INeedInitialize>().Initialize();
        Assert.Equal((2, 2), (total.Value, ofLynx.Value));

        _meta.Get<ISkillService>().Obtain(Lynx, Kick);
        Assert.Equal(1, total.Value);
        _meta.Get<ISkillService>().Obtain(Lynx, Roll);
        Assert.Equal(1, total.Value);
        _meta.Get<ISkillService>().Obtain(Lynx, Spin);
        Grant(new CharacterContent(Titan, 1));
        _meta.Get<IInventoryService>().AddCash(new(500));
        // The total reaches beyond Lynx: her own count is 0, so the remaining 1 belongs to another
        // hero, Titan having just been granted.
        Assert.Equal((1, 0), (total.Value, ofLynx.Value));
    }

    [Fact]
    public void Unlocking_a_hero_tells_how_it_went()
    {
        var service = _meta.Get<ICharacterUpgradeService>();
        var heard = new List<(string? Hero, UpgradeState State)>();
        service.OnNextCharacterUnlocked += response => heard.Add((response.CharacterId, response.State));

        service.UnlockNextCharacter();
        Grant(new ResourceContent(new CharacterParts(Titan, 10)));
        service.UnlockNextCharacter();
        service.UnlockNextCharacter();

        // The first try fails for want of parts, ten parts of Titan make the second succeed, and
        // the third finds nobody left, so it fails without an id.
        Assert.Equal([("Titan", UpgradeState.Failed), ("Titan", UpgradeState.Success), (null, UpgradeState.Failed)], heard);
    }

    /// <summary>
    /// Applies the content inside a storage change, so that it goes into the game state the
    /// services read.
    /// </summary>
    private void Grant(IContent content) => _meta.Get<IGameStateStorage>().Change(game =>
        _meta.Get<Common.Metagame.Entities.IContentModel>().ApplyContent(game, content));
}
