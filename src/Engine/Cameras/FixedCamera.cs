namespace Arena.Engine.Cameras;

/// <summary>Looks from where its object is put.</summary>
public sealed class FixedCamera : VirtualCamera
{
    public override Vector3? Subject => null;

    protected internal override void Move(float unscaledDeltaTime)
    {
    }
}
