namespace Arena.Engine.Tests.Drawing;

public sealed class PackedTextureTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_unpacks_to_the_pixels_followed_by_their_mipmaps(bool hasMipmaps)
    {
        var texture = new Texture(4, 2, [.. Enumerable.Range(0, 32).Select(value => (byte)(value * 7))]) { HasMipmaps = hasMipmaps };
        var packed = new PackedTexture(texture);
        var all = new byte[packed.UnpackedSize];
        packed.Unpack(all);
        Assert.Equal(hasMipmaps ? [.. texture.Pixels, .. texture.SmallerCopies] : texture.Pixels, all);
        Assert.Equal(texture.Pixels, packed.Unpack().Pixels);
    }
}
