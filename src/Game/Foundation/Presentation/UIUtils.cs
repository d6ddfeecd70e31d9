using Arena.Engine.Interface.Layout;

namespace Arena.Game.Foundation.Presentation;

public static class UIUtils
{
    /// <summary>In pixels. Never cached, since a window changes its size.</summary>
    public static Vector2 ScreenCenter(this World world) => world.Drawing.PictureSize / 2;

    /// <summary>Middle of a rectangle that was placed by its lower left corner.</summary>
    public static Vector3 GetCenterPosition(this Rectangle rectangle) =>
        rectangle.Transform.Position + new Vector3(rectangle.SizeDelta / 2, 0);

    public static void Redraw(this LayoutGroup group) => UiUtility.RefreshLayoutGroup(group);
}
