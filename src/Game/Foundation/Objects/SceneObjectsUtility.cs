namespace Arena.Game.Foundation.Objects;

public static class SceneObjectsUtility
{
    /// <summary>The field if it is set, else the first such component on the same object. Store the result in the field.</summary>
    public static T? InitComponent<T>(this Component component, T? field) where T : Component =>
        field.IsAlive() ? field : component.Object.Get<T>();

    /// <summary>The same, searching the children too.</summary>
    public static T? InitComponentInChild<T>(this Component component, T? field) where T : Component =>
        field.IsAlive() ? field : component.Object.GetInChildren<T>();

    /// <summary>Destroys all children.</summary>
    public static Transform Clear(this Transform transform)
    {
        while (transform.Object.ChildCount > 0) transform.Object.GetChild(0).Destroy();
        return transform;
    }

    /// <summary>The last among its siblings, which is drawn above them.</summary>
    public static void UpOnHierarchy(this Transform transform) => transform.Object.SiblingIndex = int.MaxValue;

    public static void DownOnHierarchy(this Transform transform) => transform.Object.SiblingIndex = 0;

    public static void UnderTargetOnHierarchy(this Transform transform, Transform target) =>
        transform.Object.SiblingIndex = Math.Max(target.Object.SiblingIndex - 1, 0);
}
