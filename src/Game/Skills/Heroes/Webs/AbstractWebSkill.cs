/*
 * Runs a skill against SelectedEnemy, who comes from a search in IsAvailable, from SetTarget, or
 * from Use together with a rope. OnUse settles the enemy through ChooseEnemy and hands him to the
 * subclass's Begin, or interrupts if he is missing or dead. The rope in Web is let go when the
 * scope closes. The web mesh on the enemy is a separate matter: it is shown, hidden or faded
 * through his animator, and the fade runs in a routine of its own.
 */
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>A skill that works on one enemy through a rope. It also fades the web that the enemy may be wrapped in.</summary>
public abstract class AbstractWebSkill<TModel> : AbstractActiveSkill<TModel>, IWebSkill where TModel : ActiveSkillModel
{
    protected const float WebMeshFadeTime = 0.1f;

    private readonly ICoroutineContainer _webHideRoutine;

    protected AbstractWebSkill(IUnit unit, TModel data, IConfigProviderService configProvider) : base(unit, data, configProvider) =>
        _webHideRoutine = CreateRoutine();

    public IUnit? SelectedEnemy { get; protected set; }

    protected IWebRenderer? Web { get; set; }

    public override bool IsAvailable()
    {
        if (Cooldown > 0 || !UnitSearcher.CanSearch) return false;
        // An enemy already chosen is tested alone; nobody else is searched for if he fails. Only
        // without one does the search run, and its first find is stored, so this query changes
        // state.
        if (SelectedEnemy is not null) return IsTargetCorrect(SelectedEnemy);
        if (!IsTargetsFound()) return false;
        SelectedEnemy = FirstFoundTarget;
        return true;
    }

    public void Use(IUnit targetUnit, IWebRenderer? webRope)
    {
        (SelectedEnemy, Web) = (targetUnit, webRope);
        TryInitTarget(targetUnit);
        Use();
    }

    /// <summary>A running skill keeps its enemy: the launcher may be asked at any time whether it is available.</summary>
    public void SetTarget(IUnit? targetUnit)
    {
        if (Status != SkillStatus.Running) SelectedEnemy = targetUnit;
    }

    /// <summary>However the use ends, the rope is released.</summary>
    protected sealed override void OnUse()
    {
        // Registered first, so that the Interrupt below releases the rope too.
        Scope.OnClose(RemoveWebRope);
        SelectedEnemy = ChooseEnemy();
        TryInitTarget(SelectedEnemy);
        if (SelectedEnemy.IsAlive()) Begin(SelectedEnemy);
        else Interrupt();
    }

    protected virtual IUnit? ChooseEnemy() => SelectedEnemy;

    protected abstract void Begin(IUnit enemy);

    protected override void OnInterrupt()
    {
        AttackEnded();
        RemoveWebMeshInstantly();
    }

    protected virtual void AttackEnded() => RemoveWebMeshDuringTime(WebMeshFadeTime);

    protected bool NotEnemyInAir() => SelectedEnemy is { } enemy && !enemy.State.Attributes.HasAny(
        UnitAttributesUtility.InAir, UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp, UnitAttributesUtility.PreparingToJump);

    protected void TurnToEnemy()
    {
        if (SelectedEnemy is { } enemy) Unit.Movement.LookAtTarget(enemy.Body.Position.Flat(), ignoreState: true);
    }

    /// <summary>The end in the hand comes loose.</summary>
    protected void RemoveWebRope() => RemoveWebRope(detachSpawn: true, detachTarget: false);

    protected void RemoveWebRope(bool detachSpawn, bool detachTarget)
    {
        Web?.Despawn(detachSpawn, detachTarget);
        // Cleared, so that a later call, such as the one at the scope's close, does nothing.
        Web = null;
    }

    protected void AddWebMeshInstantly()
    {
        // A fade still running would go on lowering the opacity and hide the mesh at its end.
        _webHideRoutine.Stop();
        SetWebMeshOpacity(1);
        ShowWebMesh(true);
    }

    protected void RemoveWebMeshInstantly()
    {
        ShowWebMesh(false);
        SetWebMeshOpacity(0);
    }

    /// <summary>A fade that is under way goes on.</summary>
    protected void RemoveWebMeshDuringTime(float fadeDuration)
    {
        // A call during a fade is dropped together with its duration: 0.5 asked for during a fade
        // of 0.1 does not lengthen it.
        if (!_webHideRoutine.IsPlaying)
            _webHideRoutine.Start(Unit.World.StartLerp(fadeDuration, HideWebMeshLerp, () => ShowWebMesh(false)));
    }

    private void HideWebMeshLerp(float lerp) => SetWebMeshOpacity(1 - lerp);

    private void SetWebMeshOpacity(float opacity)
    {
        if (SelectedEnemy.IsAlive())
            SelectedEnemy.Animator.GetElementContainer(AvatarMeshElement.Web)?.Mat.Set(FigureRenderer.Opacity, opacity);
    }

    private void ShowWebMesh(bool isShown)
    {
        if (SelectedEnemy.IsAlive()) SelectedEnemy.Animator.SetElementState(AvatarMeshElement.Web, isShown);
    }
}
