using System.Collections;
using Arena.Engine;
using Arena.Engine.Drawing;
using Arena.Engine.Routines;
using Arena.Engine.Scenes;

namespace Arena.Game.Foundation.Routines;

/// <summary>Routines that the whole game uses. They are only made here: start them in a container or on a component.</summary>
public static class CoroutineExtention
{
    /// <summary>After scaled seconds, and never in this frame.</summary>
    public static IEnumerator WaitAndStart(float time, Action? act)
    {
        yield return Wait.Seconds(time);
        act?.Invoke();
    }

    public static IEnumerator WaitForEndOfFrameAndStart(Action? act)
    {
        yield return Wait.EndOfFrame;
        act?.Invoke();
    }

    /// <summary>
    /// Hands a share from 0 to 1 to <paramref name="func"/>, 0 at once and 1 exactly once;
    /// <paramref name="endFunc"/> comes a frame later. No time at all gives 1 at once.
    /// </summary>
    public static IEnumerator StartLerp(this World world, float time, Action<float>? func, Action? endFunc = null, bool useRealtime = false)
    {
        var timer = 0f;
        float share;
        do
        {
            share = time > 0 ? MathF.Min(timer / time, 1) : 1;
            func?.Invoke(share);
            yield return null;
            timer += useRealtime ? world.Clock.UnscaledDeltaTime : world.Clock.DeltaTime;
        }
        while (share < 1);

        endFunc?.Invoke();
    }

    /// <summary>Blinks faster and faster. At the end everybody is to be seen.</summary>
    public static IEnumerator FlickerCoroutine(
        this World world, IReadOnlyList<FigureRenderer> renderers, float delayBeforeStart, float duration, Action? act)
    {
        yield return Wait.Seconds(delayBeforeStart);
        for (var t = 0f; t < duration && renderers.Count > 0; t += world.Clock.DeltaTime)
        {
            var rate = 15 + 20 * Math.Clamp(1 - MathF.Cos(t * MathF.PI / 2), 0, 1);
            Show(renderers, Math.Sin(rate * world.Clock.Time) > 0);
            yield return null;
        }

        Show(renderers, true);
        act?.Invoke();
    }

    private static void Show(IReadOnlyList<FigureRenderer> renderers, bool isVisible)
    {
        for (var i = 0; i < renderers.Count; i++)
            if (renderers[i].IsAlive())
                renderers[i].IsVisible = isVisible;
    }
}
