namespace Arena.Engine.Maths;

public static class Damping
{
    /// <summary>
    /// Follows a target like a spring that never swings past it. Keep the velocity from step to step.
    /// </summary>
    /// <param name="smoothTime">Roughly the seconds until it is there. 0 is there at once.</param>
    public static Vector3 SmoothDamp(Vector3 current, Vector3 target, ref Vector3 velocity, float smoothTime, float deltaTime)
    {
        if (smoothTime <= 0)
        {
            velocity = Vector3.Zero;
            return target;
        }

        var stiffness = 2 / smoothTime;
        var fading = MathF.Exp(-stiffness * deltaTime);
        var away = current - target;
        var pull = (velocity + stiffness * away) * deltaTime;
        velocity = (velocity - stiffness * pull) * fading;
        return target + (away + pull) * fading;
    }
}
