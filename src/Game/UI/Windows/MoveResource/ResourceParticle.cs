/*
 * Moves one icon through a burst and a flight to the counter. Init takes the landing callback and
 * the settings and starts from the current position, so the icon must already be placed. Update
 * then advances the stage by time; each moving stage starts with Begin, which records the start
 * position and resets the clock. On landing the callback runs and the object is switched off.
 */
using Arena.Game.Foundation.Pools;

namespace Arena.Game.UI.Windows.MoveResource;

public enum ResourceParticleAnimationStage
{
    /// <summary>
    /// The value before the first Init, when Update has no configuration and does nothing.
    /// </summary>
    Default,
    Emitting,
    MoveToTarget,
    Complete,
}

/// <summary>Stage 1 is the burst, stage 2 the flight to the counter.</summary>
public sealed record ResourceParticleAnimationConfig(
    float Stage1Duration, Vector3 TargetStage1, Curve Stage1Movement, float Stage2Duration, Curve Stage2Movement, Vector2 Stage2Scale,
    Transform FinalPoint);

/// <summary>One flying icon. It returns to its pool when it has landed.</summary>
public sealed class ResourceParticle : OldPoolObject, IUpdate
{
    private ResourceParticleAnimationConfig? _animationConfig;
    private ResourceParticleAnimationStage _animationStage;
    private Action? _finalAction;
    private Vector3 _startPosition;
    private float _currentDuration;

    public required Image Icon { get; init; }

    public void Init(Action onArrival, ResourceParticleAnimationConfig config)
    {
        // An icon reused before it landed still owes its callback. Running it now keeps the shares
        // and the active count in MoveResourcePopupView complete.
        Arrive();
        (_finalAction, _animationConfig) = (onArrival, config);
        Transform.LocalScale = new(config.Stage2Scale.X);
        Begin(ResourceParticleAnimationStage.Emitting);
    }

    public void Update(float deltaTime)
    {
        if (_animationConfig is not { } config) return;
        // Takes the time before this frame, so a stage opens at share 0. With 0.5 s and frames of
        // 0.2 s the shares are 0, 0.4, 0.8 and 1.2, and the last ends the stage.
        var time = _currentDuration;
        _currentDuration += deltaTime;
        if (_animationStage == ResourceParticleAnimationStage.Emitting) StageEmitting(config, time / config.Stage1Duration);
        else if (_animationStage == ResourceParticleAnimationStage.MoveToTarget) Stage2(config, time / config.Stage2Duration);
    }

    private void StageEmitting(ResourceParticleAnimationConfig config, float share)
    {
        MoveTowards(config.TargetStage1, config.Stage1Movement.At(share));
        if (share >= 1) Begin(ResourceParticleAnimationStage.MoveToTarget);
    }

    /// <summary>The counter may move meanwhile.</summary>
    private void Stage2(ResourceParticleAnimationConfig config, float share)
    {
        MoveTowards(config.FinalPoint.Position, config.Stage2Movement.At(share));
        // The scale follows time, not the curve: from 1 to 0.5, half the time gives 0.75.
        Transform.LocalScale = new(float.Lerp(config.Stage2Scale.X, config.Stage2Scale.Y, Math.Min(share, 1)));
        if (share < 1) return;
        // Stops later updates from moving the icon, since _animationConfig is kept after landing.
        _animationStage = ResourceParticleAnimationStage.Complete;
        Arrive();
        Object.SetActive(false);
    }

    private void Begin(ResourceParticleAnimationStage stage) =>
        (_animationStage, _startPosition, _currentDuration) = (stage, Transform.Position, 0);

    /// <summary>
    /// The curve's result is clamped, so a curve that goes above 1 cannot carry the icon past its
    /// target.
    /// </summary>
    private void MoveTowards(Vector3 target, float share) =>
        Transform.Position = Vector3.Lerp(_startPosition, target, Math.Clamp(share, 0, 1));

    private void Arrive()
    {
        var action = _finalAction;
        // Cleared before the call, so the action cannot run twice even if it leads back here.
        _finalAction = null;
        action?.Invoke();
    }
}
