/*
 * Checks how a skill and a level are turned into skill models. Levels count from one and are
 * clamped to the entries: 0 gives the first, 9 the last of two.
 */
using Arena.Game.Skills.Usage;

namespace Arena.Game.Tests.Skills;

public class SkillsDecoderTests
{
    [Theory]
    [InlineData("Kick", 0, "weak")]
    [InlineData("Kick", 1, "weak")]
    [InlineData("Kick", 2, "strong")]
    [InlineData("Kick", 9, "strong")]
    [InlineData("Unknown", 1, "")]
    [InlineData("Empty", 1, "")]
    public void A_level_is_worth_what_its_entry_says(string skill, int level, string models)
    {
        // "Empty" is known but has no storage, unlike "Unknown", which is missing altogether; both
        // must give an empty result.
        var decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                new(new("Kick"), new SkillsStorage { ActiveSkills = [new TrickModel("weak")] },
                    new SkillsStorage { ActiveSkills = [new TrickModel("strong")] }),
                new(new("Empty")),
            ],
        };
        Assert.Equal(models, string.Concat(decoder.GetActiveSkills(new SkillId(skill), level).Select(model => model.Key)));
        Assert.Empty(decoder.GetPassiveSkills(new SkillId(skill), level));
    }
}
