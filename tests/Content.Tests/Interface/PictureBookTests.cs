using Arena.Content.Interface;

namespace Arena.Content.Tests.Interface;

public class PictureBookTests
{
    [Fact]
    public void Every_skill_button_and_product_has_a_drawing()
    {
        var config = ProgressConfig.Create();
        string[] names =
        [
            .. config.SkillSet.Select(skill => (string)skill.IconId!),
            .. config.SkillSet.SelectMany(skill => skill.ComboSequence).Select(item => (string)item.IconId!),
            .. config.ShopProductSet.SelectMany(product => new[] { (string)product.IconId!, (string)product.ContentPreviewId! }),
        ];
        Assert.NotEmpty(names);
        Assert.DoesNotContain(names, name => PictureBook.Find(name).IsEmpty);
    }
}
