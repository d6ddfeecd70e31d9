using Arena.Game.Cameras;
using Arena.Game.Combat.Blows;

namespace Arena.Content.Effects;

/// <summary>How strong a blow feels. What it does to health is not decided here.</summary>
public static class Blows
{
    public static readonly FeltBlow Light = new(new Blow
    {
        Name = "light",
        Star = HitEffects.Light,
        Stop = 3,
        Tremble = 0.012f,
        ReachBefore = 1.20f,
        ReachAtContact = 1.06f,
        FistSize = 1.18f,
        Whiteness = 0.55f,
        Push = 0.16f,
        PushTime = 0.14f,
    })
    {
        Shake = 0.2f,
    };

    public static readonly FeltBlow Heavy = new(new Blow
    {
        Name = "heavy",
        Star = HitEffects.Heavy,
        Stop = 6,
        Tremble = 0.028f,
        ReachBefore = 1.40f,
        ReachAtContact = 1.12f,
        FistSize = 1.38f,
        Whiteness = 0.92f,
        Push = 0.75f,
        PushTime = 0.26f,
    })
    {
        Shake = 0.9f,
        Roll = Roll(1.6f),
        Zoom = Zoom(-0.5f, seconds: 0.32f),
    };

    /// <summary>Its slow motion slows shake and roll too, so that the picture stays tilted meanwhile.</summary>
    public static readonly FeltBlow Finish = new(new Blow
    {
        Name = "finish",
        Star = HitEffects.Critical,
        Stop = 10,
        Tremble = 0.035f,
        ReachBefore = 1.50f,
        ReachAtContact = 1.16f,
        FistSize = 1.50f,
        Whiteness = 0.92f,
        Push = 1.1f,
        PushTime = 1.2f,
        Panel = 4,
        SlowMotion = 0.22f,
        SlowTime = 0.75f,
        SlowFading = 0.25f,
    })
    {
        Shake = 1.6f,
        Roll = new() { Duration = 0.3f, Scale = 4, RotateCurve = Curve.Smooth((0, 1), (0.1f, 0.45f), (0.7f, 0.4f), (1, 0)) },
        Zoom = Zoom(-0.75f, seconds: 1.1f),
    };

    public static readonly FeltBlow[] All = [Light, Heavy, Finish];

    /// <summary>Full in the frame of contact, then swinging out.</summary>
    internal static EulerShakeSettings Roll(float degrees) => new()
    {
        Duration = 0.37f,
        Scale = degrees,
        RotateCurve = Curve.Smooth((0, 1), (0.13f, -0.69f), (0.26f, 0.48f), (0.39f, -0.33f), (0.52f, 0.23f), (0.65f, -0.16f), (1, 0)),
    };

    /// <summary>There at once, held, and let go.</summary>
    internal static ZoomSettings Zoom(float metres, float seconds) => new()
    {
        Duration = seconds,
        Zoom = metres,
        ZoomCurve = Curve.Smooth((0, 0.6f), (0.05f, 1), (0.35f, 1), (0.7f, 0.5f), (1, 0)),
    };
}
