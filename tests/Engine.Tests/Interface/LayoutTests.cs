using Arena.Engine.Interface;
using Arena.Engine.Interface.Layout;

namespace Arena.Engine.Tests.Interface;

public class LayoutTests
{
    private readonly InterfaceFixture _stage = new();

    [Fact]
    public void A_row_grows_with_its_active_children_and_their_texts()
    {
        var row = _stage.Put("row", 100, 100, 0, 50);
        var group = row.Add<RowGroup>(made => (made.Spacing, made.Padding, made.Alignment) = (10, new(5), Align.Left));
        row.Add(new ContentFitter { Horizontal = Fit.Preferred });
        var label = row.Put("label", Place.Center(1, 30)).Add<Label>(made => made.FontSize = 20);
        label.Object.Add(new ContentFitter { Horizontal = Fit.Preferred });
        var icon = row.Put("icon", Place.Center(30, 30));
        label.Text = "12345";
        _stage.Test.Step();
        Assert.Equal(55 + 10 + 30 + 10, row.Rectangle().Width, 2);
        Assert.Equal(100 + 5 + 55 + 10, icon.Rectangle().CanvasArea.Min.X, 2);

        // Others may move children, until something changes or the group is told to rebuild.
        icon.Transform.Position += new System.Numerics.Vector3(7, 0, 0);
        _stage.Test.Step();
        Assert.Equal(177, icon.Rectangle().CanvasArea.Min.X, 2);
        group.Rebuild();
        Assert.Equal(170, icon.Rectangle().CanvasArea.Min.X, 2);
        label.Object.SetActive(false);
        _stage.Test.Step();
        Assert.Equal(105, icon.Rectangle().CanvasArea.Min.X, 2);
    }
}
