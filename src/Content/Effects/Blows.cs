namespace Arena.Content.Effects;

/// <summary>How strong a blow feels. What it does to health is not decided here.</summary>
public static class Blows
{
    public static readonly Blow Light = new()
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
        Kick = 0.022f,
        Roll = 0.25f,
        Settling = 0.07f,
    };

    public static readonly Blow Heavy = new()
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
        Kick = 0.085f,
        Roll = 1.6f,
        Narrowing = 3.5f,
        Settling = 0.13f,
    };

    public static readonly Blow Finish = new()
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
        Kick = 0.16f,
        Roll = 4,
        Narrowing = 5,
        Settling = 0.20f,
        Panel = 4,
        SlowMotion = 0.22f,
        SlowTime = 0.75f,
        SlowFading = 0.25f,
    };

    public static readonly Blow[] All = [Light, Heavy, Finish];
}
