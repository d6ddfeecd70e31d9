/*
 * Checks how skills open, are bought, lent and taken back, using the tree of TestConfig: Punch
 * opens Kick and the hidden Secret, while Kick and Roll both open Spin. Titan has only Slam. A new
 * game owns Lynx with Punch and 100 cash, and an unowned skill costs 30. Grant hands out contents
 * without payment, which lets a test build states that Obtain would refuse.
 */
using Arena.Common.Metagame.Entities;
using static Arena.Common.Metagame.Tests.Expect;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Services;

public class SkillServiceTests
{
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void The_tree_opens_from_its_roots_and_skips_hidden_skills()
    {
        Assert.Equal([Punch, Roll], Ids(_game.Skills.GetRootSkills(Lynx)));
        Assert.Equal([Kick], Ids(_game.Skills.GetChildSkills(Lynx, Punch)));
        // Punch counts as unlocked but not as available, since it is already obtained. Spin is
        // missing from both lists because neither Kick nor Roll is owned.
        Assert.Equal([Punch, Kick, Roll], _game.Skills.GetUnlockedSkills(Lynx).Select(skill => skill.Id));
        Assert.Equal([Kick, Roll], _game.Skills.GetAvailableSkills(Lynx).Select(skill => skill.Id));
        // Titan isn't owned yet, so his lists are empty and nothing throws.
        Assert.Empty(_game.Skills.GetUnlockedSkills(Titan));
        Assert.Empty(_game.Skills.GetChildSkills(Titan, Punch));
    }

    [Fact]
    public void A_skill_needs_all_ancestors_though_its_parents_unlock_it()
    {
        // Takes Punch from Lynx, the only character of a new game. The edit reaches the restarted
        // game only through the save that Grant makes.
        _game.State.CharacterSet.Characters[0].Skills.Clear();
        _game.Grant(new SkillContent(Kick, 1), new SkillContent(Roll, 1));
        var skills = _game.Restart().Skills;

        var spin = Assert.Single(skills.GetChildSkills(Lynx, Kick));
        // Spin's direct parents Kick and Roll are owned, which unlocks it, but Punch above Kick is
        // missing, so Spin isn't available.
        Assert.True(spin.IsUnlocked);
        Assert.False(skills.HasObtainedParentSkills(Lynx, Spin));
        Assert.DoesNotContain(skills.GetAvailableSkills(Lynx), skill => skill.Id == Spin);
    }

    [Fact]
    public void Obtaining_a_skill_takes_its_price_and_is_announced_after_the_save()
    {
        // Fetched before the purchase on purpose: the level read below shows that the same object
        // is updated in place.
        var shown = _game.Skills.GetChildSkills(Lynx, Punch)[0].Skill;
        _game.Skills.Obtain(Lynx, Kick);

        Assert.Equal(1, shown.Level.Value);
        Assert.Equal(70, _game.Cash);
        var (signal, saves) = Assert.Single(_game.Signals);
        // The signal carries the save count from the moment it fired. If it came before the last
        // save, that number would be lower than Saves.
        Assert.Equal((Kick, 1, _game.Saves), (((SkillObtainedSignal)signal).SkillId, ((SkillObtainedSignal)signal).SkillLevel, saves));
        Assert.True(_game.Restart().Skills.IsObtained(Lynx, Kick));
    }

    [Fact]
    public void A_refused_skill_costs_nothing()
    {
        AssertFails("Can't obtain skill now", () => _game.Skills.Obtain(Lynx, Spin));
        Assert.Equal(100, _game.Cash);

        _game.Inventory.AddCash(new(-90));
        Assert.False(_game.Skills.CanObtain(Lynx, Kick));
        // Spin is both locked and too expensive at 10 cash. The message shows that the price is
        // checked before the tree.
        AssertFails("Can't pay provided price now", () => _game.Skills.Obtain(Lynx, Spin));
        Assert.Equal(10, _game.Cash);
        Assert.Empty(_game.Signals);
    }

    [Fact]
    public void A_lent_skill_goes_again_unless_it_was_granted_meanwhile()
    {
        _game.Skills.ObtainTemporary(Kick);
        _game.Skills.ObtainTemporary(Roll);
        // Slam belongs to Titan, so he must be owned before it can be lent.
        _game.Grant(new CharacterContent(Titan, 1));
        _game.Skills.ObtainTemporary(Slam);
        Assert.Equal([Punch, Kick, Roll], _game.Skills.GetObtainedSkills(Lynx).Select(skill => skill.Id));

        // Roll is now lent and granted at once. Removal takes back Kick and Slam but leaves Roll.
        _game.Grant(new SkillContent(Roll, 1));
        _game.Skills.RemoveAllTemporary();

        Assert.Equal([Punch, Roll], _game.Skills.GetObtainedSkills(Lynx).Select(skill => skill.Id));
        Assert.Empty(_game.Skills.GetObtainedSkills(Titan));
        Assert.True(_game.Skills.CanObtain(Lynx, Kick));
    }

    [Fact]
    public void Nobody_pays_for_skills_of_a_hero_who_leaves_again()
    {
        _game.Grant(new TemporaryCharacterContent(Titan, 1));

        Assert.Empty(_game.Skills.GetAvailableSkills(Titan));
        Assert.False(_game.Skills.CanObtain(Titan, Slam));
        AssertFails("Can't obtain skill now", () => _game.Skills.Obtain(Titan, Slam));
        Assert.Equal(100, _game.Cash);

        // A permanent grant turns the lent Titan into an owned one, and Slam can be bought.
        _game.Grant(new CharacterContent(Titan, 1));
        Assert.True(_game.Skills.CanObtain(Titan, Slam));
    }

    private static IEnumerable<SkillId> Ids(IEnumerable<SkillSlot> slots) => slots.Select(slot => slot.Skill.Id);
}
