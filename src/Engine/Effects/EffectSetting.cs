namespace Arena.Engine.Effects;

/// <summary>Where an effect plays in this frame.</summary>
/// <param name="Forward">The direction of the blow, the shot, the jump.</param>
/// <param name="View">How the eye is turned.</param>
/// <param name="Home">Where pieces fly to that have a home.</param>
/// <param name="Floor">Height on which pieces bounce.</param>
public readonly record struct EffectSetting(
    Vector3 Origin, Vector3 Forward, float Scale, Quaternion View, Vector3? Home = null, IEmissionShape? Shape = null, float Floor = 0)
{
    public Vector3 Right => View.Right();
    public Vector3 Up => View.Up();
}
