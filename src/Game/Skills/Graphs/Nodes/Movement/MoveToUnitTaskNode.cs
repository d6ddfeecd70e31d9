namespace Arena.Game.Skills.Graphs.Nodes.Movement;

/// <summary>Locks the stick until the unit arrives, which may be never: give it a time limit.</summary>
[NodeInfo("Unit/MoveToUnit", "Двигаться к юниту")]
public sealed class MoveToUnitTaskNode : TwoSideSkillNode
{
    private const float ArrivalGap = 0.2f;

    public BoolSharedVariable IsRun = new();
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public UnitSharedVariable Target = new();

    private ScopeHold _noInput;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        var unit = Unit.Required;
        unit.State.Attributes.Apply(UnitAttributesUtility.ForceMoving);
        _noInput = Runner.Scope?.DisableInput(unit) ?? default;
        while (UnitUtils.DistanceBetweenColliders(unit, Target.Value) >= ArrivalGap && !IsInterrupted)
        {
            unit.Movement.Move((Target.Required.Body.Position - unit.Body.Position).ToGround(), IsRun.Value);
            yield return null;
        }
        Release();
        unit.Movement.StopMove();
    }

    /// <summary>After a walk that has arrived this takes the attribute off a second time, so it is not held by the scope.</summary>
    protected override void OnExit() => Release();

    protected override void OnAbandon() => Release();

    private void Release()
    {
        Unit.Value?.State.Attributes.Remove(UnitAttributesUtility.ForceMoving);
        _noInput.Release();
    }
}
