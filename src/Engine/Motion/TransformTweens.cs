using System.Numerics;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Engine.Motion;

/// <summary>Tweens of a transform. Those of one axis leave the others alone, so several may run at once.</summary>
public static class TransformTweens
{
    public static Tween MoveX(this Transform transform, float to, float duration) => MoveAxis(transform, 0, to, duration);
    public static Tween MoveY(this Transform transform, float to, float duration) => MoveAxis(transform, 1, to, duration);
    public static Tween MoveZ(this Transform transform, float to, float duration) => MoveAxis(transform, 2, to, duration);

    public static Tween Move(this Transform transform, Vector3 to, float duration)
    {
        var from = transform.Position;
        return Play(transform, duration, share => transform.Position = Vector3.Lerp(from, to, share));
    }

    public static Tween MoveLocal(this Transform transform, Vector3 to, float duration)
    {
        var from = transform.LocalPosition;
        return Play(transform, duration, share => transform.LocalPosition = Vector3.Lerp(from, to, share));
    }

    public static Tween Scale(this Transform transform, Vector3 to, float duration)
    {
        var from = transform.LocalScale;
        return Play(transform, duration, share => transform.LocalScale = from + (to - from) * share);
    }

    /// <summary>Turns on from where it stands, about an own axis and as far as wanted: 720 degrees are two turns.</summary>
    public static Tween RotateBy(this Transform transform, Vector3 axis, float degrees, float duration)
    {
        var from = transform.LocalRotation;
        return Play(transform, duration, share => transform.LocalRotation = from * Rotations.About(axis, degrees * share));
    }

    public static Tween RotateTo(this Transform transform, Quaternion to, float duration)
    {
        var from = transform.Rotation;
        return Play(transform, duration, share => transform.Rotation = Quaternion.Slerp(from, to, share));
    }

    private static Tween MoveAxis(Transform transform, int axis, float to, float duration)
    {
        var from = transform.Position[axis];
        return Play(transform, duration, share =>
        {
            var position = transform.Position;
            position[axis] = from + (to - from) * share;
            transform.Position = position;
        });
    }

    private static Tween Play(Transform transform, float duration, Action<float> apply) =>
        transform.Object.World.Tweens.Play(transform, duration, apply);
}
