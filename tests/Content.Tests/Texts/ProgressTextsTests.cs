using Arena.Content.Texts;

namespace Arena.Content.Tests.Texts;

public class ProgressTextsTests
{
    private const int LongestName = 20, LongestSentence = 80;

    [Fact]
    public void Everything_has_a_name_in_each_language()
    {
        var config = ProgressConfig.Create();
        string[] keys =
        [
            .. config.CharacterSet.Select(hero => PhraseList.NameOf(hero.Id)),
            .. config.SkillSet.Select(skill => skill.LocalizedNameKey),
            .. config.SkillSet.Select(skill => PhraseList.AboutOf(skill.Id)),
            .. config.PromoCharacterSet.Select(promo => promo.OfferId.ToString()!).Distinct(),
            .. config.EnemySet.SelectMany(enemy => enemy.Units).Select(PhraseList.NameOf),
            .. EnemyList.Bosses.Select(boss => PhraseList.GrumbleOf(boss.Id)),
        ];

        foreach (var phrases in new[] { CastTexts.Table.English, CastTexts.Table.Russian })
        {
            Assert.Equal(keys.Order(), phrases.Keys.Order());
            Assert.All(phrases, phrase => Assert.Equal(phrase.Value, string.Format(phrase.Value, "")));
            Assert.All(config.SkillSet, skill => Assert.InRange(phrases[skill.LocalizedNameKey].Length, 1, LongestName));
            Assert.All(phrases.Values, text => Assert.InRange(text.Length, 1, LongestSentence));
        }
    }
}
