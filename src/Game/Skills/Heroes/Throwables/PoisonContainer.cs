namespace Arena.Game.Skills.Heroes.Throwables;

/// <summary>Leaves a <see cref="PoisonField"/> where it breaks.</summary>
public sealed class PoisonContainer : AbstractThrowableContainer
{
    private Container _container = null!;

    public required Template Field { get; init; }

    public PoisonSettings Poison { get; set; } = new();

    public void Construct(Container container) => _container = container;

    protected override void BreakContainer(Vector3 position)
    {
        var field = _container.Build(Field);
        field.Transform.Position = position;
        field.Require<PoisonField>().Init(Poison, Receiver).StartAttackSequence();
        base.BreakContainer(position);

        // The bottle itself hurts nobody.
        if (Receiver.IsAlive()) Receiver.CombatManager.TellMissed(new(), position);
    }
}
