namespace Arena.Game.Foundation.Routines;

/// <summary>Runs routines for as long as it exists.</summary>
public interface ICoroutineRunner
{
    /// <summary>The first step runs inside this call. Returns null when the runner is switched off.</summary>
    Routine? StartCoroutine(IEnumerator routine);

    void StopCoroutine(Routine routine);

    /// <summary>False once it was destroyed.</summary>
    bool IsExist();
}
