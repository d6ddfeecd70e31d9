/*
 * Checks that a packed texture gives back the exact bytes it was made from, whether from a
 * finished texture or from a function that paints it in bands. Random pixels with a fixed seed
 * make misplaced bytes visible and failures repeatable.
 */
namespace Arena.Engine.Tests.Drawing;

public sealed class PackedTextureTests
{
    [Theory]
    [InlineData(4, true)]
    [InlineData(4, false)]
    [InlineData(601, true)]
    public void It_unpacks_to_the_pixels_followed_by_their_mipmaps(int size, bool hasMipmaps)
    {
        // Four bytes a pixel. Size 601 gives a height of 300, so odd widths are covered as well.
        var pixels = new byte[size * (size / 2) * 4];
        new Random(1).NextBytes(pixels);
        var texture = new Texture(size, size / 2, pixels) { HasMipmaps = hasMipmaps };
        var packed = new PackedTexture(texture);
        var all = new MemoryStream();
        packed.Open().CopyTo(all);
        Assert.Equal(hasMipmaps ? [.. texture.Pixels, .. texture.SmallerCopies] : texture.Pixels, all.ToArray());
        Assert.Equal(texture.Pixels, packed.Unpack().Pixels);
    }

    [Fact]
    public void A_picture_that_is_painted_in_bands_unpacks_as_the_whole_one_would()
    {
        const int size = 384;
        var whole = new Texture(size, size, new byte[size * size * 4]);
        new Random(1).NextBytes(whole.Pixels);
        // The band starts at row top, and its length says how many bytes are wanted; the painter
        // must not assume a fixed band height.
        var packed = new PackedTexture(size, (top, band) => whole.Pixels.AsMemory(top * size * 4, band.Length).CopyTo(band));
        var all = new MemoryStream();
        packed.Open().CopyTo(all);
        Assert.Equal([.. whole.Pixels, .. whole.SmallerCopies], all.ToArray());
    }
}
