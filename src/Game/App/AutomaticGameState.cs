namespace Arena.Game.App;

/// <summary>
/// A state that moves on by itself and offers the player no way out. If its work fails, the program ends with the error in the log
/// instead of waiting for ever.
/// </summary>
public abstract class AutomaticGameState : AbstractGameState
{
    private readonly CoroutineContainer _routine;

    protected AutomaticGameState(GameStateMachine stateMachine, World world) : base(stateMachine)
    {
        World = world;
        _routine = new(world);
        _routine.OnFail += () =>
        {
            if (IsActive) world.Loop.Abort();
        };
    }

    protected World World { get; }

    public override void Exit()
    {
        base.Exit();
        _routine.Stop();
    }

    /// <summary>The first step runs before this returns. Leaving the state stops the routine.</summary>
    protected void Run(IEnumerator work) => _routine.Start(work);
}
