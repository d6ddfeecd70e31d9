namespace Arena.Game.Foundation.Presentation;

/// <summary>Keeps its rectangle within what no frame of the screen covers.</summary>
public class RectTransformSafeArea : Component, IUpdate
{
    private (Area Safe, Area All) _applied;

    protected virtual Rectangle? SafeAreaTransform => Object.Rectangle();

    public void Update(float deltaTime) => Apply();

    protected override void OnCreated() => Apply();

    private void Apply()
    {
        if (SafeAreaTransform is not { } target || Object.GetInParents<InterfaceCanvas>() is not { } canvas) return;
        var areas = (canvas.SafeArea, canvas.PixelArea);
        if (areas == _applied) return;
        _applied = areas;
        target.AnchorMin = canvas.SafeArea.Min / canvas.Size;
        target.AnchorMax = canvas.SafeArea.Max / canvas.Size;
    }
}

/// <summary>The same for a rectangle elsewhere. Sits on the canvas.</summary>
public sealed class CanvasSafeArea : RectTransformSafeArea
{
    public Rectangle? Target { get; set; }

    protected override Rectangle? SafeAreaTransform => Target;
}
