using Arena.Engine.Drawing;

namespace Arena.Engine.Interface;

/// <summary>Shows a picture from memory, or what a camera draws into a target. The target goes first.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set; }
    public PictureTarget? Target { get; set; }
}
