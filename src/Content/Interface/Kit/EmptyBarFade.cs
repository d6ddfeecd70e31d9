namespace Arena.Content.Interface.Kit;

/// <summary>Fades a health bar out once all of its loss has been shown, so that none hangs over a corpse.</summary>
public sealed class EmptyBarFade(HealthBar bar, CanvasGroup group) : Component, IUpdate
{
    private const float Duration = 0.15f;

    public void Update(float deltaTime) => group.Alpha = IsEmpty ? MathF.Max(0, group.Alpha - deltaTime / Duration) : 1;

    protected override void OnEnabled() => group.Alpha = IsEmpty ? 0 : 1;

    private bool IsEmpty => bar.Bar.FillAmount <= 0 && bar.HealthBarImpact.FillAmount <= 0;
}
