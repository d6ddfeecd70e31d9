namespace Arena.Engine.Desktop.Tests.Window;

public class WindowPictureTests
{
    [Theory]
    [InlineData("an ordinary screen", 1280, 720, 1280, 720, 640, 180)]
    [InlineData("a Mac with two dots to a point", 1280, 720, 2560, 1440, 1280, 360)]
    [InlineData("a minimised window", 0, 0, 1, 1, 640, 180)]
    public void A_point_of_the_window_is_found_in_the_picture(string _, int width, int height, int dotsX, int dotsY, int x, int y) =>
        Assert.Equal(new(x, y), WindowPicture.ToDots(new(640, 180), new(width, height), new(dotsX, dotsY)));
}
