namespace Arena.Game.Foundation.Routines;

/// <summary>Routines that the whole game uses. These methods only create them: start them in a container or on a component.</summary>
public static class CoroutineExtention
{
    /// <summary>After scaled seconds, and never in this frame.</summary>
    public static IEnumerator WaitAndStart(float time, Action? act)
    {
        yield return Wait.Seconds(time);
        act?.Invoke();
    }

    /// <summary>The same on a component, with which the wait ends.</summary>
    public static Routine? WaitAndStart(this Component parent, float time, Action? act) => parent.StartRoutine(WaitAndStart(time, act));

    /// <summary>The same on the game's own runner. Stopping the returned container cancels the call.</summary>
    public static ICoroutineContainer WaitAndStartInContainer(this World world, float time, Action? act)
    {
        var container = new CoroutineContainer(world);
        container.Start(WaitAndStart(time, act));
        return container;
    }

    /// <summary>After so many frames.</summary>
    public static IEnumerator WaitForTimerFrameAndStart(int frames, Action? act)
    {
        for (var i = 0; i < frames; i++) yield return null;
        act?.Invoke();
    }

    public static IEnumerator WaitForEndOfFrameAndStart(Action? act)
    {
        yield return Wait.EndOfFrame;
        act?.Invoke();
    }

    public static Routine? WaitEndOfFrameAndStart(this Component parent, Action? act) =>
        parent.StartRoutine(WaitForEndOfFrameAndStart(act));

    /// <summary>
    /// Hands a share from 0 to 1 to <paramref name="func"/>, 0 at once and 1 exactly once;
    /// <paramref name="endFunc"/> comes a frame later. No time at all gives 1 at once.
    /// </summary>
    public static IEnumerator StartLerp(
        this World world, float time, Action<float>? func, Action? endFunc = null, bool useRealtime = false) =>
        Lerp(world, time, func, endFunc, useRealtime, isTwice: false);

    public static Routine? StartLerp(
        this Component parent, float duration, Action<float>? act, Action? finalFunction = null, bool useRealtime = false) =>
        parent.StartRoutine(parent.World.StartLerp(duration, act, finalFunction, useRealtime));

    /// <summary>The same, but each share is handed over once more at the end of its frame, when everything has moved.</summary>
    public static IEnumerator EndOfFrameLerp(this World world, float time, Action<float>? func, Action? endFunc = null) =>
        Lerp(world, time, func, endFunc, useRealtime: false, isTwice: true);

    /// <summary>Loads a scene after some scaled seconds, and ends when it is there.</summary>
    public static IEnumerator LoadScene(this World world, string scene, float delay = 0, LoadMode loadMode = LoadMode.Single)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        yield return world.Scenes.Load(scene, loadMode);
    }

    public static Routine? LoadScene(this Component parent, string scene, float delay = 0, LoadMode loadMode = LoadMode.Single) =>
        parent.StartRoutine(parent.World.LoadScene(scene, delay, loadMode));

    public static CoroutineSequence SequenceCoroutine(this Component behaviour) => new(behaviour);

    /// <summary>
    /// Blinks a little faster and faster, but never more than three times a second: that can bring on a seizure. All renderers are visible
    /// at the end.
    /// </summary>
    public static IEnumerator FlickerCoroutine(
        this World world, IReadOnlyList<FigureRenderer> renderers, float delayBeforeStart, float duration, Action? act)
    {
        yield return Wait.Seconds(delayBeforeStart);
        var phase = 0f;
        for (var t = 0f; t < duration && renderers.Count > 0; t += world.Clock.DeltaTime)
        {
            // Summed up: a rising rate times the time on the clock would leap from one phase to any other.
            phase += (15 + 3 * Math.Clamp(1 - MathF.Cos(t * MathF.PI / 2), 0, 1)) * world.Clock.DeltaTime;
            Show(renderers, MathF.Sin(phase) > 0);
            yield return null;
        }

        Show(renderers, true);
        act?.Invoke();
    }

    private static IEnumerator Lerp(World world, float time, Action<float>? func, Action? endFunc, bool useRealtime, bool isTwice)
    {
        // Many small steps add up to a little less than their sum: as a float the last share is 1 all the same.
        var timer = 0.0;
        float share;
        do
        {
            while (world.Routines.AreLerpsPaused) yield return null;
            share = time > 0 ? (float)Math.Min(timer / time, 1) : 1;
            func?.Invoke(share);
            if (isTwice)
            {
                yield return Wait.EndOfFrame;
                func?.Invoke(share);
                if (share >= 1) break;
            }

            yield return null;
            timer += useRealtime ? world.Clock.UnscaledDeltaTime : world.Clock.DeltaTime;
        }
        while (share < 1);

        endFunc?.Invoke();
    }

    private static void Show(IReadOnlyList<FigureRenderer> renderers, bool isVisible)
    {
        for (var i = 0; i < renderers.Count; i++)
            if (renderers[i].IsAlive())
                renderers[i].IsVisible = isVisible;
    }
}
