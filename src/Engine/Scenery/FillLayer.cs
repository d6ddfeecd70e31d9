/*
 * Replaces the whole row with one colour, whatever earlier layers left there.
 */
namespace Arena.Engine.Scenery;

internal sealed class FillLayer(Vector4 color) : GroundLayer
{
    public override void Paint(in GroundRow row) => row.Colors.Fill(color);
}
