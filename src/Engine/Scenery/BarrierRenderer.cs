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

    /// <summary>Points of the curtain, two to a metre: the row on the ground and the one at the top.</summary>
    public IEnumerable<Vector3> Vertices
    {
        get
        {
            var steps = Math.Max(1, (int)(Width * 2));
            for (var i = 0; i <= steps; i++)
            {
                var x = Width * ((float)i / steps - 0.5f);
                yield return new(x, 0, 0);
                yield return new(x, Height, 0);
            }
        }
    }

    /// <summary>From 0, nothing there, to 1.</summary>
    public float Strength { get; set; } = 1;

    public Material Material { get; } = new(("_ClosestDistance", new(float.MaxValue)), ("_Position", Vector4.Zero));
}
