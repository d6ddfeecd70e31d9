/*
 * Keeps a list of lamps that join and leave by themselves, and gives them one common state and
 * intensity. Prepare compares the old and new time of day, then SetVisual moves the intensity, but
 * only if night begins or ends between the two.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Foundation.Visuals;

/// <summary>Fades all lamps of a world in at nightfall and out at dawn.</summary>
public sealed class FlashLampSwitcher : Singletone<FlashLampSwitcher>
{
    private readonly List<FlashLightController> _lights = [];
    private bool _prevFlashState;
    private bool _currentFlashState;

    public static bool IsEnableLight(TimeState time) => time == TimeState.Night;

    /// <summary>During a fade the lamp keeps its state and only follows the intensity.</summary>
    public void AddLight(FlashLightController light)
    {
        if (_prevFlashState == _currentFlashState) light.SetState(_currentFlashState);
        _lights.Add(light);
    }

    public void RemoveLight(FlashLightController light) => _lights.Remove(light);

    public void Prepare(TimeState prev, TimeState next)
    {
        (_prevFlashState, _currentFlashState) = (IsEnableLight(prev), IsEnableLight(next));
        // Before nightfall the lamps go on at intensity 0, so that the fade has something to
        // raise. Coming from night they stay as they are, and a fade to day leaves them on at
        // intensity 0.
        if (!_prevFlashState) SetActiveLight(_currentFlashState, 0);
    }

    public void SetVisual(float progress)
    {
        if (_prevFlashState == _currentFlashState) return;
        progress = Math.Clamp(progress, 0, 1);
        // At progress 0.25 nightfall gives 0.25 and dawn 0.75.
        SetIntensityLight(_currentFlashState ? progress : 1 - progress);
    }

    public void SetActiveLight(bool state, float value)
    {
        SetIntensityLight(value);
        for (var i = _lights.Count - 1; i >= 0; i--) _lights[i].SetState(state);
    }

    public void SetIntensityLight(float value)
    {
        for (var i = _lights.Count - 1; i >= 0; i--) _lights[i].SetIntensity(value);
    }
}
