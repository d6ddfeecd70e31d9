/*
 * Compares the counter with its last seen value after each frame, in unscaled time; enabling takes
 * over the present value, so only later rises ring.
 */
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>Rings whenever a counter rises, one note higher for each coin that follows closely.</summary>
public sealed class CounterChimes(RunningCounter counter) : Component, ILateUpdate
{
    private const float ShortestGap = 0.05f;
    private const float LongestGap = 0.5f;

    private ISoundsManager? _sounds;
    private int _lastValue;
    private int _step;
    private float _silence = LongestGap;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    public void LateUpdate(float deltaTime)
    {
        _silence += World.Clock.UnscaledDeltaTime;
        // Leaves _lastValue alone, so a rise within the gap still rings afterwards.
        if (_silence < ShortestGap) return;
        if (counter.Value > _lastValue)
        {
            // A rise after 0.3 s goes one note up, stopping at the last; from 0.5 s on it restarts
            // at 0.
            _step = _silence < LongestGap ? Math.Min(_step + 1, Sfx.UiReward.Count - 1) : 0;
            _silence = 0;
            _sounds?.Play(Sfx.UiReward[_step]);
        }

        _lastValue = counter.Value;
    }

    protected override void OnEnabled() => _lastValue = counter.Value;
}
