namespace Arena.Content.Interface.Kit;

/// <summary>Points to where an image that is filled around its middle ends.</summary>
public sealed class ClockHand : Component, ILateUpdate
{
    private float _shown = float.NaN;

    public Image Image { get; set; } = null!;

    public void LateUpdate(float deltaTime) => Point();

    protected override void OnEnabled() => Point();

    private void Point()
    {
        if (Image.ShownAmount == _shown) return;
        _shown = Image.ShownAmount;
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -_shown * MathF.Tau);
    }
}
