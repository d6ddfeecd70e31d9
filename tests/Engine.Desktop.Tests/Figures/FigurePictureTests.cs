using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Figures;

public class FigurePictureTests
{
    [Fact]
    public void Figures_are_seen_from_behind_with_the_right_arm_on_the_right()
    {
        using var picture = PictureProgram.Run(nameof(Dummies));
        var camera = Dummies.AddCamera(new());
        var sky = picture.GetPixel(1, 1);

        Assert.True(IsMostly(Seen(0, 1.2f), color => color.Red), "no chest");
        Assert.True(IsMostly(Seen(0.45f, 1.29f), color => color.Green), "no right arm");
        Assert.True(IsMostly(Seen(-0.45f, 1.29f), color => color.Blue), "no left arm");
        Assert.True(IsMostly(Seen(Dummies.Farthest.X, 1.2f, Dummies.Farthest.Z), color => color.Red), "not all of a crowd");
        Assert.Equal(sky, Seen(-2, 1.2f)); // invisible
        Assert.Equal(new SKColor(255, 255, 0), Seen(2, 1.2f)); // flat
        Assert.Equal(new SKColor(255, 255, 0), Seen(3.05f, 0.71f)); // what he holds
        Assert.True(HasInk(0.9f), "no ink between a figure and the sky");
        Assert.True(HasInk(-3.1f), "no ink round a figure that stands before a flat one");

        SKColor Seen(float x, float y, float z = 0)
        {
            var point = camera.ToScreen(new(x, y, z));
            return picture.GetPixel((int)point.X, (int)point.Y);
        }

        bool HasInk(float rightHand)
        {
            for (var x = rightHand; x > rightHand - 0.9f; x -= 0.005f)
                if (Seen(x, 1.3f) is { Red: < 60, Green: < 60, Blue: < 60 }) return true;
            return false;
        }
    }

    private static bool IsMostly(SKColor seen, Func<SKColor, byte> channel) =>
        channel(seen) * 2 > seen.Red + seen.Green + seen.Blue;
}
