/*
 * Swings an object round the hero in three stages: Pull notes his direction, Rotate hangs the
 * object on a new anchor and turns that, and Throw is left to the subclass. Rotate makes its
 * minimum spin, then fixes LandObjectPosition and turns further, stopping PullAngle short. The
 * subclass's Throw is to call WindUp, which covers that rest, then LetGo and Detach. Tweens, trail
 * and anchor are tied to the skill's scope, so an interruption ends them too.
 */
using Arena.Engine.Motion;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>
/// The spin of one throw. The object hangs on an anchor at the hero's place; the anchor turns until the object is behind him,
/// as seen from where it is to land.
/// </summary>
public abstract class AbstractThrowingObjectBehaviour(IUnit invoker, WebThrowSkillModel data, SkillScope scope, IPoolsManager pools)
    : IThrowingObjectBehaviour
{
    private readonly WebThrowDrawer? _webDrawer = invoker.Body.Transform.Object.Get<WebThrowDrawer>();
    private Vector3 _startUnitDirection;
    private ThrowAnchor? _anchor;
    private ScopeHold _trail;

    public event Action<string>? OnThrowAction;

    public event Action? RemoveWebAction;

    public abstract Transform ThrowingObject { get; }

    protected IUnit Invoker => invoker;
    protected WebThrowSkillModel Data => data;

    /// <summary>The skill's. It closes before the behaviour hears of the end.</summary>
    protected SkillScope Scope => scope;

    /// <summary>Known once the shortest spin is over.</summary>
    protected Vector3 LandObjectPosition { get; private set; }

    protected abstract float RotateHeight { get; }

    /// <summary>How far the object reaches out from its place.</summary>
    protected abstract float Size { get; }

    public abstract void OnUse();

    public IEnumerator StageBehaviour(WebThrowStage stage)
    {
        switch (stage)
        {
            case WebThrowStage.Pull:
                _webDrawer?.Radius = data.RotateDistance;
                // Kept from before the spin, for a throw with nobody in range: CalculateLandPoint
                // then goes ThrowDistance along it.
                _startUnitDirection = invoker.Body.Forward;
                Pull();
                break;
            case WebThrowStage.Rotate:
                yield return Rotate();
                break;
            case WebThrowStage.Throw:
                yield return Throw();
                break;
        }
    }

    public abstract void SkillInterrupt(WebThrowStage stage);

    public virtual void SkillComplete()
    {
    }

    protected virtual void Pull()
    {
    }

    /// <summary>The object hangs on the anchor and is about to be swung.</summary>
    protected abstract void RotateObjectPreparations();

    protected abstract IEnumerator Throw();

    protected void PrepareTrail(string pool, Transform carrier)
    {
        var trail = pools.RetrieveElement<ProgressivePoolObject>(pool, element =>
        {
            element.Object.SetParent(carrier.Object);
            element.Transform.LocalPosition = Vector3.Zero;
        });
        if (trail is null) return;
        _trail = scope.OnClose(() =>
        {
            if (trail.IsAlive()) pools.ReturnElement(trail, pool);
        });
    }

    /// <summary>The last turn starts and the hero winds up. It goes on into the flight.</summary>
    protected IEnumerator WindUp()
    {
        var (windUp, flight) = (invoker.Animator.SetTrigger(data.RotateToThrowTrigger), invoker.Animator.GetDuration(data.ThrowTrigger));
        // With a wind-up of 0.4, a flight of 0.5 and an ExtraRotationDuration of 0.2, the turn
        // takes 0.4 + 0.5 * 0.2 = 0.5 seconds, while the lift below takes the whole 0.9.
        Turn(data.PullAngle, windUp + flight * data.ExtraRotationDuration);
        Lift(windUp + flight, data.ThrowHeightCurve);
        yield return Wait.Seconds(windUp);
    }

    /// <summary>Returns the time of the flight.</summary>
    protected float LetGo()
    {
        // WebThrowSkill answers this by freeing both ends of the rope, so the event after it finds
        // no rope left there.
        OnThrowAction?.Invoke(WebThrowSkill.RotateEndAction);
        RemoveWebAction?.Invoke();
        return invoker.Animator.SetTrigger(data.ThrowTrigger);
    }

    /// <summary>Takes the object off the anchor, and its trail off the object.</summary>
    protected void Detach()
    {
        _trail.Release();
        if (!_anchor.IsAlive()) return;
        // Runs before the object is unhung, since KeepInside moves only a load that still has the
        // anchor as parent. A second Detach, from the scope after one in Throw, ends at the check
        // above.
        _anchor.KeepInside();
        if (ThrowingObject.IsAlive() && ThrowingObject.Parent == _anchor.Transform) ThrowingObject.Object.SetParent(null);
        _anchor.Object.Destroy();
    }

    /// <summary>The tween ends with the throw.</summary>
    protected void Play(Tween tween) => scope.OnClose(tween.Kill);

    protected DamageObject Stamp(DamageObject damage) => AbstractWebThrowSkill.Stamp(damage, invoker, data);

    protected void Splash() => invoker.CombatManager.TrySendDamage(Stamp(data.FallSplashDamage), ThrowingObject.Position);

    private IEnumerator Rotate()
    {
        CreateAnchorObject();
        var oneSpin = invoker.Animator.SetTrigger(data.RotateTrigger);
        RotateObjectPreparations();

        // WindUp adds PullAngle later, so it is left out here: a MinRotation of 360 with a
        // PullAngle of 90 spins 270 degrees, in three quarters of the time of one spin.
        var spinAngle = data.MinRotation - data.PullAngle;
        var spinTime = oneSpin * spinAngle / 360;
        Lift(spinTime, data.RotateHeightCurve);
        using (scope.Run(AbstractWebThrowSkill.MoveToRotationDistanceRoutine(
            MathF.Min(data.CorrectDistanceDuration, spinTime), ThrowingObject, data.RotateDistance)))
        {
            yield return Spin(spinAngle, spinTime);
        }

        LandObjectPosition = AbstractWebThrowSkill.CalculateLandPoint(invoker, data, ThrowingObject, _startUnitDirection);
        var turn = AbstractWebThrowSkill.GetCorrectAngle(ThrowingObject.Position, _anchor!.Transform.Position, LandObjectPosition);
        // Leaves PullAngle for WindUp, with a whole turn added if there is too little to take it
        // from. With a PullAngle of 90, 200 becomes 110, and 30 becomes 300, since 300 + 90 is 30
        // and one full turn.
        turn += (turn < data.PullAngle ? 360 : 0) - data.PullAngle;
        Draw(turn);
        // Too short a turn gets another round. With a RotateToThrowAngle of 120 and a PullAngle of
        // 90, 110 becomes 470, and the time is that of 470 - 30 = 440 degrees, about 1.22 spins.
        if (turn < data.RotateToThrowAngle) turn += 360;
        yield return Spin(turn, MathF.Max(0, oneSpin * (turn - MathF.Abs(data.RotateToThrowAngle - data.PullAngle)) / 360));
    }

    private void CreateAnchorObject()
    {
        var anchor = new SceneObject(invoker.World, $"Parent_of_{ThrowingObject.Object.Name}");
        anchor.Transform.Position = invoker.Body.Position;
        anchor.Add(_anchor = new() { Load = ThrowingObject, Room = Size });
        anchor.SetActive(true);
        ThrowingObject.Object.SetParent(anchor);
        scope.OnClose(Detach);
    }

    private IEnumerator Spin(float angle, float time)
    {
        // Spin is no iterator, so the tween starts at the call; the routine returned then keeps
        // the anchor under the hero for the same time.
        Turn(angle, time);
        return AbstractWebThrowSkill.ControlTargetAnchorPosition(invoker, data, _anchor!.Transform, ThrowingObject, time);
    }

    private void Turn(float angle, float time) => Play(_anchor!.Transform.RotateBy(Vector3.UnitY, angle, time).Ease(Ease.Linear));

    private void Lift(float time, Curve curve) =>
        Play(_anchor!.Transform.MoveY(_anchor.Transform.Position.Y + RotateHeight, time).Ease(curve));

    private void Draw(float turn)
    {
        if (_webDrawer is not { } drawer) return;
        var anchor = _anchor!.Transform.Position;
        var toLanding = (LandObjectPosition - anchor).NormalizedOrZero();
        drawer.TargetDirection = toLanding.Flat();
        drawer.ThrowedObjectDirection = (ThrowingObject.Position - anchor).NormalizedOrZero().Flat();
        drawer.ThrowPosition = anchor - toLanding * data.RotateDistance;
        (drawer.RotateAngle, drawer.RotateToThrowAngle) = (turn, data.PullAngle);
    }
}
