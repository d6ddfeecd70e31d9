namespace Arena.Game.Combat.Reactions;

/// <summary>Wrapped in a web that fades away in the end.</summary>
public sealed class WebDisableReaction(IUnit unit) : UnitReaction<WebDisableReactionData>(unit)
{
    private readonly CoroutineContainer _fading = new(unit.World);

    protected override void StopRoutine()
    {
        base.StopRoutine();
        _fading.Stop();
    }

    /// <summary>Whatever was to follow is forgotten too.</summary>
    protected override void PreStart() => Unit.CombatManager.ReactionManager.InterruptAll();

    protected override void Start()
    {
        Hold(UnitAttributesUtility.Stunned);
        Unit.Movement.StopMove();
        Unit.CombatManager.ActiveSkills.InterruptAll();
        SetOpacity(1);
        Unit.Animator.SetElementState(Data.AvatarMeshElement, true);
        CoroutineContainer.Start(Struggle());
    }

    protected override void OnComplete() => TakeOffWeb();

    protected override void OnInterrupt() => TakeOffWeb();

    private IEnumerator Struggle()
    {
        var animator = Unit.Animator;
        var idle = Data.DisableDuration - animator.GetDuration(Data.StunnInfo) - animator.GetDuration(Data.IdleExitInfo);
        if (!Data.StunnInfo.IsEmpty) yield return Wait.Seconds(animator.SetTrigger(Data.StunnInfo));
        if (idle > 0)
        {
            animator.SetTrigger(Data.IdleInfo);
            yield return Wait.Seconds(idle);
        }

        var exit = animator.SetTrigger(Data.IdleExitInfo);
        if (exit > 0)
        {
            _fading.Start(Unit.World.StartLerp(exit, share => SetOpacity(1 - share)));
            yield return Wait.Seconds(exit);
        }

        Complete();
    }

    private void TakeOffWeb()
    {
        SetOpacity(0);
        Unit.Animator.SetElementState(Data.AvatarMeshElement, false);
        Unit.Animator.HandleAction("WebDisableComplete");
    }

    private void SetOpacity(float opacity) =>
        Unit.Animator.GetElementContainer(Data.AvatarMeshElement)?.Mat.Set(FigureRenderer.Opacity, opacity);
}
