namespace Arena.Engine.Interface;

/// <summary>Text that stands in the world: a label of a canvas that follows this object and shrinks with distance.</summary>
public sealed class TextMesh : Component, ILateUpdate
{
    public required Label Label { get; init; }

    /// <summary>Metres from the camera at which the label has its own size.</summary>
    public float FullSizeDistance { get; init; } = 6;

    public void LateUpdate(float deltaTime)
    {
        if (World.Drawing.MainCamera is not { } camera || Label.Object.GetInParents<InterfaceCanvas>() is not { } canvas) return;
        var place = canvas.FromWorld(Transform.Position, camera);
        Label.IsEnabled = place.Z > 0;
        if (place.Z <= 0) return;
        Label.Transform.Position = place with { Z = 0 };
        Label.Transform.LocalScale = new(FullSizeDistance / place.Z);
    }

    protected override void OnDisabled() => Label.IsEnabled = false;

    protected override void OnDestroyed() => Label.Object.Destroy();
}
