namespace Arena.Engine.Desktop.Interface;

/// <summary>Images and raw images.</summary>
internal sealed class PictureSketch(Func<PictureTarget, GpuTexture?> pictureOf, PhotoAlbum? album) : Sketch
{
    private static int _pictures;

    private Sprite? _sprite;
    private Texture? _texture;
    private PackedTexture? _photo;
    private Painting? _painting;

    /// <summary>The same sprite in another size or without its photo, shown while a new painting is underway.</summary>
    private Painting? _standIn;

    public override bool IsWhole => _painting is null or { IsReady: true } || _standIn is { IsReady: true };

    public override void Prepare(in ShownGraphic shown, PaintingRoom room)
    {
        var area = shown.Graphic.Rectangle.Area;
        Follow(shown, new(area.Min.X, area.Max.Y), area.Size);
        var sprite = SpriteOf(shown.Graphic);
        var photo = sprite?.Photo is { } wanted ? album?.Find(wanted) : null;
        if (sprite != _sprite || area.IsEmpty) _standIn = null;
        else if (_painting is { IsReady: true }) _standIn = _painting;
        if (_standIn is not null) room.MarkUsed(_standIn);
        if (sprite != _sprite || photo != _photo || area.IsEmpty) _painting = null;
        (_sprite, _photo) = (sprite, photo);
        if (sprite is null || sprite.IsEmpty || area.IsEmpty) return;
        if (sprite == Sprite.Plain) _painting = room.White;
        else if (_painting is { IsUnderway: true } || Suits(_painting, shown, out var scale)) room.Order(_painting!);
        else _painting = room.Order(room.Of(new SpriteKey(sprite, Size, scale, photo)));
    }

    /// <summary>A photo is asked for too, so that it is taken early.</summary>
    public override void OrderAhead(Graphic graphic, float scale, PaintingRoom room)
    {
        if (graphic is not Image { Sprite: { Painter: not null } sprite } || graphic.Rectangle.Area.IsEmpty) return;
        var photo = sprite.Photo is { } wanted ? album?.Find(wanted) : null;
        room.OrderAhead(room.Of(new SpriteKey(sprite, graphic.Rectangle.Size, scale, photo)));
    }

    public override void Keep(PaintingRoom room)
    {
        if (_painting is not null) room.Order(_painting);
    }

    public override void Draw(in ShownGraphic shown, in DrawingState state, InterfaceBatch batch)
    {
        if (SurfaceOf(shown.Graphic) is not { } surface) return;
        var (start, end) = (surface.TextureAt(Vector2.Zero), surface.TextureAt(Size));
        var part = state.Material is null ? default : new Vector4(start, end.X, end.Y);
        var own = state with { Texture = surface.Texture, IsExact = surface.IsExact, Part = part };
        var brush = new Brush(batch, StandingOf(shown), surface, own, ColorOf(shown));
        if (shown.Graphic is Image image) brush.Fill(Size, image);
        else brush.Whole();
    }

    private Surface? SurfaceOf(Graphic graphic)
    {
        if (graphic is RawImage { Target: { } target }) return pictureOf(target) is { } drawn ? Surface.OfTarget(drawn.Id, Size) : null;
        if ((_painting is { IsReady: true } ? _painting : _standIn) is not { IsReady: true } painting) return null;
        return _sprite == Sprite.Plain ? Surface.Plain(painting.Place!, Size) : Surface.Of(painting, Size, Standing);
    }

    private Sprite? SpriteOf(Graphic graphic)
    {
        if (graphic is Image image) return image.Sprite;
        var texture = ((RawImage)graphic).Texture;
        if (texture == _texture) return _sprite;
        _texture = texture;
        return texture is null ? null : Frame(texture);
    }

    /// <summary>Pictures from memory are painted like sprites.</summary>
    private static Sprite Frame(Texture texture) =>
        new($"picture {++_pictures}", new(texture.Width, texture.Height), (painter, size) => painter.Draw(texture, Vector2.Zero, size));
}
