using System.Runtime.CompilerServices;
using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>Light on what stands still: flat bands from the sun, soft pools from lamps.</summary>
public sealed class PlaceLight(Daylight light, params IEnumerable<Lamp> lamps)
{
    private readonly Lamp[] _lamps = [.. lamps];
    private readonly Vector3 _shade = Vector3.Lerp(light.Atmosphere.Shade, new(0.8f), light.ShadeSoftness) * 1.08f;

    public Daylight Daylight => light;
    public Atmosphere Atmosphere => light.Atmosphere;
    public ReadOnlySpan<Lamp> Lamps => _lamps;

    /// <summary>What a colour is multiplied with.</summary>
    public Vector3 On(Vector3 position, Vector3 normal) => FromSun(normal) + FromLamps(position, normal);

    public Vector3 FromSun(Vector3 normal) => Atmosphere.Light * Vector3.Dot(normal, Atmosphere.Sun) switch
    {
        > 0.62f => new(1.08f),
        > 0.30f => new(0.92f),
        > 0.02f => new(0.80f),
        _ => _shade,
    };

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private Vector3 FromLamps(Vector3 position, Vector3 normal)
    {
        var light = Vector3.Zero;
        foreach (var lamp in _lamps)
        {
            var way = lamp.Position - position;
            var distance = way.Length();
            if (distance >= lamp.Reach) continue;
            var facing = 0.35f + 0.65f * Vector3.Dot(normal, way) / (distance + 0.1f);
            light += lamp.Color * ((1 - distance / lamp.Reach) * MathF.Max(0, facing));
        }

        return light;
    }
}
