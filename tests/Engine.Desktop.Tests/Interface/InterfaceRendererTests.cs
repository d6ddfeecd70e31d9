using Arena.Content.Interface;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Interface;

public class InterfaceRendererTests
{
    [Fact]
    public void The_interface_lies_over_the_world_as_it_was_laid_out()
    {
        using var picture = PictureProgram.Run(nameof(InterfaceLandmarks));

        // Three canvas units are one pixel.
        Assert.Equal(SKColors.Red, picture.GetPixel(25, 25));
        Assert.NotEqual(SKColors.Red, picture.GetPixel(11, 11));
        Assert.Equal(SKColors.White, picture.GetPixel(65, 25));
        Assert.Equal(SKColors.Blue, picture.GetPixel(65, 50));
        Assert.Equal(SKColors.Lime, picture.GetPixel(95, 25));
        Assert.NotEqual(SKColors.Lime, picture.GetPixel(110, 25));
        Assert.Equal(SKColors.White, picture.GetPixel(155, 25));
        Assert.NotEqual(SKColors.White, picture.GetPixel(165, 25));
        Assert.Equal(SKColors.White, picture.GetPixel(195, 35));
        Assert.NotEqual(SKColors.White, picture.GetPixel(195, 15));
        Assert.Equal(SKColors.Magenta, picture.GetPixel(20, 340));
    }

    [Fact]
    public void Pictures_of_many_sizes_stay_whole_while_others_fill_every_sheet()
    {
        using var picture = PictureProgram.Run(nameof(Mosaic));
        foreach (var (area, color) in Mosaic.Tiles)
            for (var y = area.Top; y < area.Bottom; y++)
                for (var x = area.Left; x < area.Right; x++)
                    Assert.Equal((x, y, color), (x, y, picture.GetPixel(x, y)));
    }

    [Fact]
    public void Large_pictures_are_freed_only_when_they_are_not_needed_and_come_back()
    {
        using var picture = PictureProgram.Run(nameof(LargePictures));
        var (returned, flash, resized) = (picture.GetPixel(100, 180), picture.GetPixel(320, 180), picture.GetPixel(540, 180));
        Assert.Equal((LargePictures.PaintedAgain, LargePictures.PaintedOnce, LargePictures.PaintedOnce), (returned, flash, resized));
    }

    [Fact]
    public void A_busy_frame_puts_off_new_pictures_from_the_front_but_never_one_that_is_already_seen()
    {
        using var picture = PictureProgram.Run(nameof(BusyFrames));
        Assert.Equal([true, true, true], Row(0));
        Assert.Equal((true, false), (Row(1)[0], Row(1)[^1]));
        Assert.Equal((SKColors.Blue, LargePictures.PaintedOnce), (picture.GetPixel(1250, 30), picture.GetPixel(1070, 370)));

        bool[] Row(int row) => [.. Enumerable.Range(0, BusyFrames.Tiles).Select(i =>
            picture.GetPixel(i * BusyFrames.TilePixels + 100, row * BusyFrames.TilePixels + 100) == SKColors.Lime)];
    }

    [Fact]
    public void A_page_over_the_whole_window_is_there_in_its_first_frame()
    {
        using var picture = PictureProgram.Run(nameof(LatePage));
        Assert.Equal(LatePage.Color, picture.GetPixel(320, 180));
    }

    [Fact]
    public void A_picture_with_a_mistake_takes_no_other_with_it()
    {
        using var picture = PictureProgram.Run(nameof(BrokenPicture));
        Assert.Equal(LargePictures.PaintedOnce, picture.GetPixel(150, 50));
    }

    [Theory]
    [InlineData("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz")]
    [InlineData("АБВГДЕЁЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯабвгдеёжзийклмнопрстуфхцчшщъыьэюя")]
    [InlineData("0123456789!\"#$%&'()*+,-./:;<=>?@[\\]^_`{|}~«»—…№")]
    public void Both_fonts_have_every_letter_of_the_game_s_languages(string letters)
    {
        foreach (var source in Fonts.Sources.Where(source => source.Font is not null))
        {
            using var stream = source.Open();
            using var font = new SKFont(SKTypeface.FromStream(stream));
            Assert.True(font.ContainsGlyphs(letters), $"{source.Font} lacks some of {letters}");
        }
    }
}
