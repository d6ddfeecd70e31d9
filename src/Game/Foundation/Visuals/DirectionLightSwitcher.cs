/*
 * Blends the direction, strength and colour of one light between two presets.
 */
namespace Arena.Game.Foundation.Visuals;

public sealed class DirectionLightSwitcher : VisualSwitcher<DirectionLightPreset>
{
    public required DirectionalLight DirLight { get; init; }

    protected override void Blend(float share)
    {
        // Angles blend as plain numbers: halfway from 350 to 10 degrees is 180, not 0.
        DirLight.Transform.Rotation = Rotations.Euler(Vector3.Lerp(Prev.LightRotation, Next.LightRotation, share));
        DirLight.Intensity = float.Lerp(Prev.LightIntencity, Next.LightIntencity, share);
        DirLight.Color = Color.Lerp(Prev.LightColor, Next.LightColor, share);
    }
}
