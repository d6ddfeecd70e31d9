namespace Arena.Game.UI.Windows.Battle;

/// <summary>Shows health at once. What was lost stays to be seen for a moment before it follows.</summary>
public sealed class HealthBar : Component
{
    private Routine? _setImpactAnimationRoutine;

    public required Image Bar { get; init; }

    /// <summary>Lies behind the bar.</summary>
    public required Image HealthBarImpact { get; init; }

    public float ImpactDelay { get; set; } = 0.35f;
    public float ImpactShowDuration { get; set; } = 0.3f;

    /// <summary>Full health.</summary>
    public void Reset() => SetHealth(1, instant: true);

    public void StopAnimation() => _setImpactAnimationRoutine?.Stop();

    public void SetHealth(float value, bool instant)
    {
        StopAnimation();
        Bar.FillAmount = value;
        if (instant) HealthBarImpact.FillAmount = value;
        else if (HealthBarImpact.FillAmount != value)
            _setImpactAnimationRoutine = StartRoutine(FollowWithImpact(HealthBarImpact.FillAmount, value));
    }

    /// <summary>Health lost while the bar was hidden leaves no trail.</summary>
    protected override void OnEnabled() => HealthBarImpact.FillAmount = Bar.FillAmount;

    private IEnumerator FollowWithImpact(float from, float to)
    {
        yield return Wait.Seconds(ImpactDelay);
        for (var time = 0f; time < ImpactShowDuration; time += World.Clock.DeltaTime)
        {
            HealthBarImpact.FillAmount = from + (to - from) * time / ImpactShowDuration;
            yield return null;
        }

        HealthBarImpact.FillAmount = to;
    }
}
