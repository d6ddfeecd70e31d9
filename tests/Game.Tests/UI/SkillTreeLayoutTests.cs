/*
 * Checks where the tiers of a skill tree are placed, with trees written as short strings. Skill
 * turns each word into a view model, the layout arranges the tiers from left to right, and the
 * positions are compared as rounded text.
 */
namespace Arena.Game.Tests.UI;

public class SkillTreeLayoutTests
{
    private static readonly SkillTreeLayout Layout = new()
    {
        InitialHorizontalOffset = 5, HorizontalOffset1 = 10, HorizontalOffset2 = 20, HorizontalOffset3 = 30, VerticalLimit = 60,
    };

    /// <param name="tree">Tiers apart by bars; a skill's letter is followed by those of its children.</param>
    [Theory]
    [InlineData("a", "5,0")]
    [InlineData("abcd | be ce d | e", "5,0 35,-30 35,0 35,30 65,0")]
    [InlineData("abcd | be cf dg | e f g", "5,0 35,-30 35,0 35,30 65,-30 65,0 65,30")]
    [InlineData("abc | bde cfg | dh eh fi gi | h i", "5,0 15,-30 15,30 25,-30 25,-10 25,10 25,30 35,-20 35,20")]
    [InlineData("abc | bde ce | dfg ehi | f g h i", "5,0 15,-30 15,30 35,-30 35,0 45,-30 45,-10 45,10 45,30")]
    public void Tiers_are_spread_evenly_or_follow_their_parents(string tree, string places)
    {
        var tiers = tree.Split(" | ").Select(tier => tier.Split(' ').Select(Skill).ToList()).ToList();
        // In the last row b and c fill the limit of 60 with -30 and 30, d stays level with its
        // parent b, and e sits midway between its parents b and c at 0. The four skills after them
        // are spread evenly again, 20 apart.
        Assert.Equal(places, string.Join(' ', Layout.Arrange(tiers).Select(slot => $"{slot.Position.X:0},{slot.Position.Y:0}")));
    }

    [Fact]
    public void An_empty_tier_is_an_error() => Assert.Throws<InvalidOperationException>(() => Layout.Arrange([[Skill("a")], []]).ToList());

    /// <summary>
    /// "bde" becomes skill b with the children d and e; a lone letter has no children.
    /// </summary>
    private static SkillViewModel Skill(string letters)
    {
        var skill = new SkillViewModel { ChildrenSkills = [.. letters[1..].Select(child => $"{child}")] };
        skill.SkillId.Value = letters[..1];
        return skill;
    }
}
