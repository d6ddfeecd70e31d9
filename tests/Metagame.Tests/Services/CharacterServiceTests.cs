using Arena.Engine.Reactive;
using static Arena.Common.Metagame.Tests.Expect;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Services;

public class CharacterServiceTests
{
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void A_hero_on_trial_leaves_after_the_level()
    {
        _game.Campaign.CompleteLevel();
        Assert.True(_game.Promo.CanTryOffer());
        _game.Promo.TryOffer();
        _game.Characters.Select(Titan);
        Assert.True(_game.Skills.IsObtained(Titan, Slam));
        Assert.False(_game.Characters.CanObtain(Titan));

        _game.Skills.RemoveAllTemporary();
        _game.Characters.RemoveAllTemporary();

        Assert.Equal(Lynx, _game.Characters.GetSelected()!.Id);
        Assert.Equal(0, _game.CharacterProvider.Get(Titan).Level.Value);
        Assert.False(_game.Skills.IsObtained(Titan, Slam));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_hero_bought_while_on_trial_stays(bool restarted)
    {
        _game.Campaign.CompleteLevel();
        _game.Promo.TryOffer();
        var game = restarted ? _game.Restart() : _game;

        game.Offers.Buy(new("Titan"));
        game.Skills.RemoveAllTemporary();
        game.Characters.RemoveAllTemporary();
        game = game.Restart();

        Assert.Equal([Lynx, Titan], game.State.CharacterSet.Characters.Select(character => character.Id));
        Assert.Equal(2, game.CharacterProvider.Get(Titan).Level.Value);
        Assert.Equal([Slam], game.Skills.GetObtainedSkills(Titan).Select(skill => skill.Id));
    }

    [Fact]
    public void The_next_hero_is_unlocked_with_its_parts_also_while_on_trial()
    {
        Assert.False(_game.Characters.CanUnlockNext());
        AssertFails("Can't pay provided price now", _game.Characters.UnlockNext);

        _game.Grant(new ResourceContent(new CharacterParts(Titan, 12)), new TemporaryCharacterContent(Titan, 1));
        _game.Characters.UnlockNext();
        _game.Characters.RemoveAllTemporary();

        Assert.Equal(1, _game.CharacterProvider.Get(Titan).Level.Value);
        Assert.Equal(2, _game.Inventory.GetCharacterParts(Titan).Amount);
        Assert.False(_game.Characters.CanUnlockNext());
        AssertFails("No characters for unlock", _game.Characters.UnlockNext);
    }

    [Fact]
    public void A_hidden_hero_is_passed_over_until_he_is_back()
    {
        var config = new TestConfig();
        config.Config.CharacterUnlockSequence.Sequence.Insert(0, new() { CharacterId = Ghost, CharacterPartsRequired = 4 });
        var game = TestGame.New(config);
        game.Grant(new ResourceContent(new CharacterParts(Ghost, 4)), new ResourceContent(new CharacterParts(Titan, 10)));

        Assert.True(game.Characters.CanUnlockNext());
        game.Characters.UnlockNext();
        Assert.False(game.Characters.CanUnlockNext());

        config.Config.CharacterSet.Single(hero => hero.Id == Ghost).IsHidden = false;
        game = game.Restart();
        game.Characters.UnlockNext();
        Assert.Equal(1, game.CharacterProvider.Get(Ghost).Level.Value);
    }

    [Fact]
    public void Upgrades_are_paid_saved_and_then_announced()
    {
        _game.Inventory.AddCash(new(300));
        var heard = new List<int>();
        using var subscription = _game.CharacterProvider.Get(Lynx).Level.Subscribe(heard.Add);

        _game.Characters.LevelUp(Lynx);
        _game.Characters.LevelUp(Lynx);

        Assert.Equal(400 - 100 - 150, _game.Cash);
        Assert.Equal([1, 2, 3], heard);
        var (signal, saves) = _game.Signals[^1];
        Assert.Equal((3, _game.Saves), (((CharacterUpgradedSignal)signal).CharacterLevel, saves));

        AssertFails("The character can't level up now", () => _game.Characters.LevelUp(Lynx));
        AssertFails("The character with id Titan is not found", () => _game.Characters.LevelUp(Titan));
        Assert.Equal(2, _game.Signals.Count);
    }

    [Fact]
    public void A_hero_can_be_obtained_once()
    {
        var shown = _game.CharacterProvider.Get(Titan);
        _game.Characters.Obtain(Titan);

        Assert.True(shown.IsObtained);
        Assert.Equal(50, _game.Cash);
        Assert.Equal(Lynx, _game.Characters.GetSelected()!.Id);
        AssertFails("The character with id Titan is already exists", () => _game.Characters.Obtain(Titan));
        AssertFails("The character with id Ghost does not exists in game", () => _game.Characters.Obtain(Ghost));
        AssertFails("The character with id Ghost can't be selected now", () => _game.Characters.Select(Ghost));
    }

    [Fact]
    public void A_content_never_lowers_a_level()
    {
        _game.Grant(new CharacterContent(Lynx, 3), new SkillContent(Punch, 1));
        _game.Grant(new CharacterContent(Lynx, 2));
        Assert.Equal(3, _game.CharacterProvider.Get(Lynx).Level.Value);
        Assert.Single(_game.State.CharacterSet.Characters);
        Assert.Single(_game.State.CharacterSet.Characters[0].Skills);
    }
}
