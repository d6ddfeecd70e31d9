/*
 * Checks that a culture maps to the expected number of the language enum, which guards those
 * numbers against reordering.
 */
using System.Globalization;
using Arena.Engine.Device;
using Xunit;

namespace Arena.Engine.Tests.Device;

public class SystemLanguageTests
{
    /// <summary>
    /// Chinese is told apart by region: zh-CN gives 40, zh-TW gives 41.
    /// </summary>
    [Theory]
    [InlineData("de-AT", 15)]
    [InlineData("en-US", 10)]
    [InlineData("nb-NO", 26)]
    [InlineData("hr-HR", 31)]
    [InlineData("vi-VN", 39)]
    [InlineData("zh-CN", 40)]
    [InlineData("zh-TW", 41)]
    [InlineData("sw-KE", 42)]
    [InlineData("", 42)]
    public void A_culture_has_the_number_of_its_language(string culture, int number) =>
        Assert.Equal(number, (int)SystemLanguages.Of(CultureInfo.GetCultureInfo(culture)));
}
