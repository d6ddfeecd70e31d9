using System.Numerics;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Window;

public class GameWindowTests
{
    [Fact]
    public void The_picture_shows_the_world_the_right_way_round()
    {
        using var picture = PictureProgram.Run(nameof(Landmarks));
        Assert.Equal(Landmarks.PictureSize, new(picture.Width, picture.Height));

        var camera = Landmarks.AddCamera(new());
        Assert.Equal(SKColors.Red, Seen(new(3, 0, 0)));
        Assert.Equal(SKColors.Lime, Seen(new(0, 3, 0)));
        Assert.Equal(SKColors.Blue, Seen(new(0, 0, 0)));
        Assert.Equal(SKColors.Yellow, Seen(new(0, 1.5f, 0)));
        Assert.NotEqual(SKColors.White, Seen(new(-3, 0, 0)));
        Assert.True(camera.ToScreen(new(3, 0, 0)).X > Landmarks.PictureSize.X / 2, "x is not right");
        Assert.True(camera.ToScreen(new(0, 3, 0)).Y < Landmarks.PictureSize.Y / 2, "y is not up");

        SKColor Seen(Vector3 place)
        {
            var point = camera.ToScreen(place);
            return picture.GetPixel((int)point.X, (int)point.Y);
        }
    }
}
