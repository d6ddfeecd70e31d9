namespace Arena.Content.Interface.Kit;

/// <summary>Keeps an element below its parent on the lower edge of the window, where it covers nothing, and wholly inside.</summary>
public sealed class LowerEdgeDock : Component, ILateUpdate
{
    private const float Margin = 9;

    public void LateUpdate(float deltaTime)
    {
        if (Object.GetInParents<InterfaceCanvas>() is not { } canvas) return;
        var half = Object.Rectangle().Size / 2;
        var x = Math.Clamp(Object.Parent!.Transform.Position.X, half.X + Screens.Margin, canvas.Size.X - half.X - Screens.Margin);
        Transform.Position = new(x, half.Y + Margin, 0);
    }
}
