using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Xunit;

namespace Arena.Engine.Desktop.Tests.Window;

public class WindowTests
{
    [Fact]
    public void The_picture_shows_the_world_the_right_way_round()
    {
        using var picture = Photograph();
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

    /// <summary>Has a program of its own open the window and draw the landmarks.</summary>
    internal static SKBitmap Photograph()
    {
        var folder = Directory.CreateTempSubdirectory("arena-window-");
        var file = Path.Combine(folder.FullName, "landmarks.png");
        Run(file);
        var picture = SKBitmap.Decode(file);
        folder.Delete(recursive: true);
        return picture;
    }

    private static void Run(string picture)
    {
        var dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using var program = Process.Start(new ProcessStartInfo(dotnet, [typeof(Landmarks).Assembly.Location, picture]) { RedirectStandardError = true })!;
        var errors = program.StandardError.ReadToEnd();
        program.WaitForExit();
        Assert.True(program.ExitCode == 0, errors);
    }
}
