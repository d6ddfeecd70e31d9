using Arena.Engine.Interface.Layout;

namespace Arena.Game.Foundation.Presentation;

public static class UiUtility
{
    /// <summary>Nobody sees this place of the canvas.</summary>
    private static readonly Vector3 Nowhere = new(1500, 2000, 0);

    /// <summary>Where a camera shows a point of the world. The third value is 1 before the camera and -1 behind it.</summary>
    public static Vector3 WorldToUISpace(InterfaceCanvas? parentCanvas, Vector3 worldPos, Camera? cam)
    {
        if (parentCanvas is null || cam is null) return Nowhere;
        var place = parentCanvas.FromWorld(worldPos, cam);
        return place with { Z = place.Z > 0 ? 1 : -1 };
    }

    /// <summary>Places the children now, with all that has changed in this frame.</summary>
    public static void RefreshLayoutGroup(LayoutGroup group)
    {
        group.World.Interface.Arrange();
        group.Rebuild();
    }
}
