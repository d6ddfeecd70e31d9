using System.Runtime.CompilerServices;

namespace Arena.Engine.Scenery;

/// <summary>
/// Lamplight on the ground, falling off in flat steps like all light here. The sum of the lamps is smooth,
/// so it is worked out on a coarse grid and only the steps are cut for each point.
/// </summary>
internal sealed class LampPools
{
    private const int Cells = 160;
    private const float StepHeight = 0.17f;
    private const float StepSoftness = 0.012f;

    private readonly Vector4[] _light = [];
    private readonly float _halfWidth;
    private readonly float _cellsPerMetre;

    public LampPools(ReadOnlySpan<Lamp> lamps, float halfWidth)
    {
        _halfWidth = halfWidth;
        _cellsPerMetre = Cells / (2 * halfWidth);
        if (lamps.IsEmpty) return;
        _light = new Vector4[(Cells + 2) * (Cells + 2)];
        for (var row = 0; row < Cells + 2; row++)
            for (var column = 0; column < Cells + 2; column++)
                _light[row * (Cells + 2) + column] =
                    Sum(lamps, new(column / _cellsPerMetre - halfWidth, 0, row / _cellsPerMetre - halfWidth));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Vector4 At(float x, float z)
    {
        if (_light.Length == 0) return Vector4.Zero;
        var (u, v) = ((x + _halfWidth) * _cellsPerMetre, (z + _halfWidth) * _cellsPerMetre);
        var at = (int)v * (Cells + 2) + (int)u;
        var (right, up) = (u - (int)u, v - (int)v);
        var light = Vector4.Lerp(
            Vector4.Lerp(_light[at], _light[at + 1], right),
            Vector4.Lerp(_light[at + Cells + 2], _light[at + Cells + 3], right),
            up);
        var strength = MathF.Max(light.X, MathF.Max(light.Y, light.Z));
        return strength < 1e-4f ? Vector4.Zero : light * (Steps(strength) / strength);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vector4 Sum(ReadOnlySpan<Lamp> lamps, Vector3 point)
    {
        var light = Vector3.Zero;
        foreach (var lamp in lamps)
        {
            var nearness = 1 - Vector3.Distance(lamp.Position, point) / lamp.Reach;
            if (nearness > 0) light += lamp.Color * (nearness * nearness);
        }

        return new(light, 0);
    }

    private static float Steps(float strength) => Step(strength, 0.08f) + Step(strength, 0.20f) + Step(strength, 0.38f);

    private static float Step(float strength, float from) => Math.Clamp((strength - from) / StepSoftness + 0.5f, 0, 1) * StepHeight;
}
