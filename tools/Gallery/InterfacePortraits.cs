using Arena.Content.Cast;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Gallery;

/// <summary>Photographs of the cast without a ground, to stand in pictures of the interface.</summary>
internal static class InterfacePortraits
{
    private const int Size = 256;

    public static unsafe Texture Take(FigureSpec figure)
    {
        using var stage = new CastStage { Backdrop = { Panels = [(Color.Clear, Color.Clear)] } };
        var picture = stage.Portrait(figure, Expression.Calm, Size, isCutOut: true);
        var pixels = new ReadOnlySpan<byte>(picture.Data, Size * Size * 4).ToArray();
        Raylib.UnloadImage(picture);
        return new(Size, Size, pixels);
    }
}
