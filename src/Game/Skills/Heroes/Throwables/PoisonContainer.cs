namespace Arena.Game.Skills.Heroes.Throwables;

/// <summary>Leaves a <see cref="PoisonField"/> where it breaks.</summary>
public sealed class PoisonContainer : AbstractThrowableContainer
{
    public required Template Field { get; init; }

    public PoisonSettings Poison { get; set; } = new();

    protected override void BreakContainer(Vector3 position)
    {
        var field = Field.Build(World);
        field.Transform.Position = position;
        field.Require<PoisonField>().Init(Poison, Receiver).StartAttackSequence();
        base.BreakContainer(position);
    }
}
