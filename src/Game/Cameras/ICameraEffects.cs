namespace Arena.Game.Cameras;

// Parts of the main camera's object. Who wants an effect looks for its part there, and does without when it is missing.

public interface ICamShake
{
    void Shake(float intensity);
}

public interface ICameraEulerShaker
{
    void Shake(EulerShakeSettings settings);
}

public interface ICameraZoomController
{
    void Zoom(ZoomSettings settings);
}

/// <summary>One slow motion at a time: what comes meanwhile is ignored.</summary>
public interface ICamSlowMotionDelay
{
    void StartSlowMotion(SlowMotionSettings settings);
    void StartSlowMotionDelay(float duration);
}
