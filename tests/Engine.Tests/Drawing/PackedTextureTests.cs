namespace Arena.Engine.Tests.Drawing;

public sealed class PackedTextureTests
{
    [Theory]
    [InlineData(4, true)]
    [InlineData(4, false)]
    [InlineData(601, true)] // several pieces, the last one short
    public void It_unpacks_to_the_pixels_followed_by_their_mipmaps(int size, bool hasMipmaps)
    {
        var pixels = new byte[size * (size / 2) * 4];
        new Random(1).NextBytes(pixels);
        var texture = new Texture(size, size / 2, pixels) { HasMipmaps = hasMipmaps };
        var packed = new PackedTexture(texture);
        var all = new byte[packed.UnpackedSize];
        packed.Unpack(all);
        Assert.Equal(hasMipmaps ? [.. texture.Pixels, .. texture.SmallerCopies] : texture.Pixels, all);
        Assert.Equal(texture.Pixels, packed.Unpack().Pixels);
    }
}
