namespace Arena.Game.Foundation.Routines;

public static class CoroutineUtility
{
    public static Routine? WaitAndStart(Component behaviour, Action act, float delay) =>
        behaviour.StartRoutine(WaitAndStartCoroutine(act, delay));

    public static IEnumerator WaitAndStartCoroutine(Action act, float delay) => CoroutineExtention.WaitAndStart(delay, act);

    /// <summary>Lifts a body along a curve, from the height at which it is. The end of the curve itself is not reached.</summary>
    public static IEnumerator MoveYAxis(Transform body, float duration, float offset, Curve curve)
    {
        if (duration <= 0) yield break;
        var start = body.Position.Y;
        for (var elapsed = 0f; elapsed < duration; elapsed += body.Object.World.Clock.DeltaTime)
        {
            body.Position = body.Position with { Y = start + curve.At(elapsed / duration) * offset };
            yield return null;
        }
    }
}
