namespace Arena.Game.Units.Webs;

public sealed class WebConeEffect : Component, IWebConeEffect
{
    public const string TintColor = "_TintColor";

    private CoroutineContainer _spawnRoutine = null!;
    private CoroutineContainer _despawnRoutine = null!;
    private float _alpha = 1;

    /// <summary>The cone's own material, which is tinted.</summary>
    public required Material Material { get; init; }

    public float Height { get; init; }
    public float AnimationDuration { get; init; }
    public required WebConeAnimationData OnSpawn { get; init; }
    public required WebConeAnimationData OnDestroy { get; init; }

    /// <summary>For a cone whose mesh is animated besides being scaled and tinted.</summary>
    public Animator? MeshAnimator { get; init; }

    public string SpawnTriggerName { get; init; } = "";
    public Vector3 Position => Transform.Position;

    public void SetPosition(Vector3 position, Vector3 lookDirection)
    {
        Transform.Position = position;
        Transform.Forward = lookDirection;
    }

    public void SpawnAnimation()
    {
        if (_spawnRoutine.IsPlaying) return;
        Object.SetActive(true);
        MeshAnimator?.SetTrigger(SpawnTriggerName);
        Play(_spawnRoutine, OnSpawn, AnimationDuration);
    }

    public void DespawnAnimation(float duration)
    {
        if (!_despawnRoutine.IsPlaying) Play(_despawnRoutine, OnDestroy, duration);
    }

    /// <summary>Also fades an animation that is still playing, which would otherwise show a hidden cone again.</summary>
    public void SetAlpha(float alpha)
    {
        _alpha = alpha;
        Material.Set(TintColor, Color.White.WithAlpha(alpha));
    }

    protected override void OnCreated()
    {
        (_spawnRoutine, _despawnRoutine) = (new(World), new(World));
        Object.SetActive(false);
        Apply(OnSpawn.From);
    }

    protected override void OnDestroyed()
    {
        _spawnRoutine?.Stop();
        _despawnRoutine?.Stop();
    }

    private void Play(CoroutineContainer routine, WebConeAnimationData animation, float duration) =>
        routine.Start(World.StartLerp(duration, share => Apply(animation.At(share))));

    private void Apply(WebConeAnimationKeyData key)
    {
        if (!this.IsAlive()) return;
        Transform.LocalScale = key.Scale;
        Material.Set(TintColor, key.Color.WithAlpha(key.Color.A * _alpha));
    }
}

public readonly record struct WebConeAnimationKeyData(Vector3 Scale, Color Color)
{
    public WebConeAnimationKeyData LerpTo(WebConeAnimationKeyData next, float share)
    {
        share = Math.Clamp(share, 0, 1);
        return new(Vector3.Lerp(Scale, next.Scale, share), Color.Lerp(Color, next.Color, share));
    }
}

/// <param name="From">How it begins.</param>
/// <param name="To">How it ends.</param>
/// <param name="Curve">Leads from one to the other.</param>
public sealed record WebConeAnimationData(WebConeAnimationKeyData From, WebConeAnimationKeyData To, Curve Curve)
{
    public WebConeAnimationKeyData At(float share) => From.LerpTo(To, Curve.At(share));
}
