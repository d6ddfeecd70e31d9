/*
 * Blends the world's ambient colour by replacing the atmosphere with a copy, which keeps its other
 * settings.
 */
namespace Arena.Game.Foundation.Visuals;

public sealed class AmbientSwitcher : VisualSwitcher<Color>
{
    protected override void Blend(float share) =>
        World.Drawing.Atmosphere = World.Drawing.Atmosphere with { Ambient = Color.Lerp(Prev, Next, share) };
}
