namespace Arena.Game.Foundation.Pools;

/// <summary>A visual effect that goes back to its pool when its time is over.</summary>
public class EffectPoolableElement : AbstractPoolableElement
{
    private Routine? _return;
    private float _usualLifetime;

    /// <summary>In scaled seconds, counted from when it was handed out.</summary>
    public float Lifetime { get; set; }

    protected internal override void OnRetrieved() => _return = World.Routines.Start(Return());

    protected internal override void OnReturned() => _return?.Stop();

    internal override void OnParked()
    {
        base.OnParked();
        Lifetime = _usualLifetime;
    }

    protected override void OnDestroyed() => _return?.Stop();

    private protected override void OnMade()
    {
        base.OnMade();
        _usualLifetime = Lifetime;
    }

    private IEnumerator Return()
    {
        yield return Wait.Seconds(Lifetime);
        ReturnElement();
    }
}

/// <summary>Being a class of its own, it is filed in pools of its own.</summary>
public sealed class ParticlesPoolableEffect : EffectPoolableElement;
