namespace Arena.Content.Interface.Kit;

/// <summary>Rocks a figure gently about its pivot, as if it breathed.</summary>
public sealed class RockingMotion(float phase) : Component, IUpdate
{
    public void Update(float deltaTime)
    {
        var time = World.Clock.UnscaledTime + phase * 0.9;
        Object.Leaning((float)Math.Sin(time * 1.3) * 0.9f);
        Transform.LocalScale = new(1, 1 + (float)Math.Sin(time * 2.6) * 0.008f, 1);
    }
}
