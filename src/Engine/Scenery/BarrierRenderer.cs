using System.Numerics;
using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>
/// A curtain of energy made of printed dots, standing on its object's origin and facing along z. The dots grow around whoever
/// is named by "_Position" when "_ClosestDistance" says that he is near.
/// </summary>
public sealed class BarrierRenderer : DrawnComponent
{
    public float Width { get; set; } = 3;
    public float Height { get; set; } = 2.5f;

    /// <summary>From 0, nothing there, to 1.</summary>
    public float Strength { get; set; } = 1;

    public Material Material { get; } = new(("_ClosestDistance", new(float.MaxValue)), ("_Position", Vector4.Zero));
}
