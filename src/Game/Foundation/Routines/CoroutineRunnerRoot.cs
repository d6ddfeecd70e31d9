namespace Arena.Game.Foundation.Routines;

/// <summary>Runs routines that outlive whoever started them.</summary>
public sealed class CoroutineRunnerRoot(World world) : ICoroutineRunner
{
    public Routine? StartCoroutine(IEnumerator routine) => world.Routines.Start(routine);
    public void StopCoroutine(Routine routine) => routine.Stop();
    public bool IsExist() => true;
}
