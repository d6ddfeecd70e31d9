namespace Arena.Game.UI.Windows.Battle;

/// <summary>Shows health at once. What was lost stays to be seen for a moment before it follows.</summary>
public sealed class HealthBar : Component
{
    private Routine? _setImpactAnimationRoutine;

    public required Image Bar { get; init; }

    /// <summary>Lies behind the bar.</summary>
    public required Image Impact { get; init; }

    public float ImpactDelay { get; set; } = 0.35f;
    public float ImpactShowDuration { get; set; } = 0.3f;

    /// <summary>Full health.</summary>
    public void Reset() => SetHealth(1, instant: true);

    public void StopAnimation() => _setImpactAnimationRoutine?.Stop();

    public void SetHealth(float value, bool instant)
    {
        StopAnimation();
        Bar.FillAmount = value;
        if (instant) Impact.FillAmount = value;
        else if (Impact.FillAmount != value) _setImpactAnimationRoutine = StartRoutine(FollowWithImpact(Impact.FillAmount, value));
    }

    /// <summary>What was lost while nobody looked is not shown late.</summary>
    protected override void OnEnabled() => Impact.FillAmount = Bar.FillAmount;

    private IEnumerator FollowWithImpact(float from, float to)
    {
        yield return Wait.Seconds(ImpactDelay);
        for (var time = 0f; time < ImpactShowDuration; time += World.Clock.DeltaTime)
        {
            Impact.FillAmount = from + (to - from) * time / ImpactShowDuration;
            yield return null;
        }

        Impact.FillAmount = to;
    }
}
