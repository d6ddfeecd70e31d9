/*
 * Gives the mixer the place, right side and velocity of its object, renewed at each late update.
 */
namespace Arena.Engine.Audio;

/// <summary>The player's ears. Belongs on the camera's object.</summary>
public sealed class AudioListener : Component, ILateUpdate
{
    private Movement _movement;

    protected override void OnEnabled()
    {
        // Starting from the present place keeps a move made while disabled from counting as speed.
        _movement = new(Transform.Position);
        World.Mixer.Ears = new(Transform.Position, Transform.Right);
    }

    public void LateUpdate(float deltaTime)
    {
        _movement.Follow(Transform.Position, World.Clock.UnscaledDeltaTime);
        World.Mixer.Ears = new(Transform.Position, Transform.Right, _movement.Velocity);
    }
}
