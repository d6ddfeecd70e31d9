namespace Arena.Game.Foundation.Routines;

/// <summary>Routines one after the other on a component, written as a chain of calls.</summary>
public sealed class CoroutineSequence(Component behaviour)
{
    private readonly List<IEnumerator> _coroutines = [];

    public CoroutineSequence Then(IEnumerator routine)
    {
        _coroutines.Add(routine);
        return this;
    }

    public CoroutineSequence ThenWait(float time, Action? act) => Then(CoroutineExtention.WaitAndStart(time, act));

    public CoroutineSequence ThenLerp(float time, Action<float>? func, Action? endFunc = null, bool useRealtime = false) =>
        Then(behaviour.World.StartLerp(time, func, endFunc, useRealtime));

    /// <summary>What is added while it runs has its turn too.</summary>
    public Routine? Start()
    {
        return behaviour.StartRoutine(Run());

        IEnumerator Run()
        {
            for (var i = 0; i < _coroutines.Count; i++) yield return _coroutines[i];
        }
    }
}
