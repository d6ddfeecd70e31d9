namespace Arena.Engine.Motion;

/// <summary>
/// Tweens of a transform. Those of one axis leave the others alone, so several may run at once.
/// Each starts from where the transform is when it first moves, also after a delay.
/// </summary>
public static class TransformTweens
{
    public static Tween MoveX(this Transform transform, float to, float duration) => MoveAxis(transform, 0, to, duration);
    public static Tween MoveY(this Transform transform, float to, float duration) => MoveAxis(transform, 1, to, duration);
    public static Tween MoveZ(this Transform transform, float to, float duration) => MoveAxis(transform, 2, to, duration);

    public static Tween Move(this Transform transform, Vector3 to, float duration) => Play(
        transform, duration, static target => target.Position, (from, share) => transform.Position = Vector3.Lerp(from, to, share));

    public static Tween Scale(this Transform transform, Vector3 to, float duration) => Play(
        transform, duration, static target => target.LocalScale, (from, share) => transform.LocalScale = Vector3.Lerp(from, to, share));

    /// <summary>Turns on from where it stands, about an own axis and as far as wanted: 720 degrees are two turns.</summary>
    public static Tween RotateBy(this Transform transform, Vector3 axis, float degrees, float duration) => Play(
        transform, duration, static target => target.LocalRotation,
        (from, share) => transform.LocalRotation = from * Rotations.About(axis, degrees * share));

    private static Tween MoveAxis(Transform transform, int axis, float to, float duration) => Play(
        transform, duration, target => target.Position[axis], (from, share) =>
        {
            var position = transform.Position;
            position[axis] = from + (to - from) * share;
            transform.Position = position;
        });

    private static Tween Play<T>(Transform transform, float duration, Func<Transform, T> read, Action<T, float> apply) where T : struct
    {
        T? from = null;
        return transform.Object.World.Tweens.Play(transform, duration, share => apply(from ??= read(transform), share));
    }
}
