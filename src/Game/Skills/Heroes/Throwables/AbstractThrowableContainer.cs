using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Throwables;

/// <summary>
/// Sits in a hand, flies along an arc, falls, and breaks on the first thing of its layers that it touches.
/// Its object also carries a trigger collider, a rigid body and a <see cref="ThrowController"/>.
/// </summary>
public abstract class AbstractThrowableContainer : Component, ILateUpdate, ITriggerListener
{
    private const float GreatestSpin = 10;

    private IPoolsManager _pools = null!;
    private AbstractThrowSkillModel _settings = null!;
    private float _timeScale;
    private Vector3 _torque;
    private bool _isBroken;

    /// <summary>Where it will land, and in how many seconds at the latest.</summary>
    public event Action<Vector3, float>? Thrown;

    public required LayerMask TriggerLayers { get; init; }

    /// <summary>Pool key of the effect with which it breaks.</summary>
    public required string SpawnEffect { get; init; }

    /// <summary>The unit that threw it.</summary>
    protected IUnit Receiver { get; private set; } = null!;

    private Rigidbody Rb => field ??= Object.Require<Rigidbody>();

    private Collider Collider => field ??= Object.Require<Collider>();

    private ThrowController Thrower => field ??= Object.Require<ThrowController>();

    public void Construct(IPoolsManager pools) => _pools = pools;

    public void Init(AbstractThrowSkillModel settings, IUnit receiver, float startDistance)
    {
        Rb.UsesGravity = false;
        Collider.IsEnabled = false;
        _settings = settings;
        Receiver = receiver;
        _timeScale = startDistance / settings.OptimalThrowDistance;
    }

    public void Throw(Vector3 point)
    {
        World.Logger.Debug("Throw potion container");
        Object.Get<WeaponLook>()?.Show(isHeld: false);
        Object.SetParent(null);
        Collider.IsEnabled = true;
        var random = World.Random;
        _torque = new(random.Range(0, GreatestSpin), random.Range(0, GreatestSpin), random.Range(0, GreatestSpin));
        var duration = _settings.FlyDuration * _timeScale;
        Thrower.Throw(_settings.HeightCurve, duration, _settings.MaxHeight, point, calculateStartLerp: true, EndOfThrow);
        Thrown?.Invoke(point, duration);
    }

    public void LateUpdate(float deltaTime)
    {
        if (!Collider.IsEnabled) Transform.LocalPosition = Vector3.Zero;
        if (Thrower.IsActive && deltaTime > 0) Transform.Rotation *= Rotations.Euler(_torque);
    }

    /// <summary>It may touch two things in one step, and breaks only once.</summary>
    public void OnTriggerEnter(Collider own, Collider other)
    {
        if (_isBroken || !TriggerLayers.Contains(other.Layer)) return;

        _isBroken = true;
        BreakContainer(Transform.Position);
    }

    protected override void OnCreated() => Collider.IsEnabled = false;

    protected virtual void BreakContainer(Vector3 position)
    {
        World.Logger.Debug("Break potion container");
        _pools.RetrieveElement<ProgressivePoolObject>(SpawnEffect, effect => effect.Transform.Position = position);
        Object.Destroy();
    }

    private void EndOfThrow()
    {
        if (this.IsAlive()) Rb.UsesGravity = true;
    }
}
