namespace Arena.Game.UI.Windows.MoveResource;

/// <summary>Splits an amount over icons that burst from a point and fly to their counter.</summary>
public sealed class MoveResourcePopupView : PopupViewBase<MoveResourcePopupViewModel>
{
    /// <summary>Least and most.</summary>
    public required Vector2 SplashEffectRadius { get; init; }

    /// <summary>From the amount to the number of icons.</summary>
    public required Curve ParticlesCountCurve { get; init; }

    public required ResourceParticleAnimationController ParticlesAnimator { get; init; }

    /// <summary>Over all flights.</summary>
    public int ActiveParticlesCount { get; private set; }

    /// <param name="particleFinishMovement">Gets the share of each icon that lands. The shares add up to the amount.</param>
    /// <param name="completeAction">Runs if the last icon of all flights is one of this flight.</param>
    public void MoveResources(MoveResourcesConfig config, Action<int>? particleFinishMovement, Action? completeAction)
    {
        var count = GetEmittedParticlesQuantity(config.Amount);
        if (count <= 0)
        {
            completeAction?.Invoke();
            particleFinishMovement?.Invoke(config.Amount);
            return;
        }

        ActiveParticlesCount += count;
        for (var i = 0; i < count; i++)
        {
            var carried = config.Amount / count + (i == 0 ? config.Amount % count : 0);
            var radius = SplashEffectRadius.GetRandom(World.CosmeticRandom);
            ParticlesAnimator.CreateParticle(config, radius, 360f / count * i, () => Land(carried));
        }

        void Land(int carried)
        {
            particleFinishMovement?.Invoke(carried);
            if (--ActiveParticlesCount == 0) completeAction?.Invoke();
        }
    }

    /// <summary>It has no mediator to show it, and nothing to be seen between flights.</summary>
    protected override void OnBind() => Show(null);

    private int GetEmittedParticlesQuantity(int amount) => Math.Min(amount, (int)ParticlesCountCurve.At(amount));
}
