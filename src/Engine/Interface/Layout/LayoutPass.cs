/*
 * Walks the tree below the root again and again, children before parents, so that a group measures
 * children whose own arrangers have just run.
 */
namespace Arena.Engine.Interface.Layout;

/// <summary>Runs all layouts of a canvas, inner ones first, until nothing moves any more.</summary>
internal static class LayoutPass
{
    /// <summary>
    /// Ends the passes even when arrangers keep moving each other.
    /// </summary>
    private const int MostPasses = 4;

    public static void Settle(SceneObject root)
    {
        for (var pass = 0; pass < MostPasses && Arrange(root); pass++)
        {
        }
    }

    private static bool Arrange(SceneObject element)
    {
        if (!element.IsActive) return false;
        var hasMoved = false;
        // The |= does not short-circuit, so later children are still arranged after one has moved.
        for (var i = 0; i < element.ChildCount; i++) hasMoved |= Arrange(element.GetChild(i));
        var components = element.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is IArranger arranger && components[i].IsRunning)
                hasMoved |= arranger.Arrange();
        return hasMoved;
    }
}
