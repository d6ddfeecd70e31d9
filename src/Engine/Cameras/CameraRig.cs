using Arena.Engine.Drawing;

namespace Arena.Engine.Cameras;

/// <summary>
/// Carries the camera that is its child through the views. The camera itself may be shaken and rolled meanwhile: nobody writes
/// its own place here.
/// </summary>
public sealed class CameraRig : Component, IRigUpdate
{
    private readonly SightLine _sight = new();
    private readonly ClearSight _clearSight = new();
    private Camera _camera = null!;
    private VirtualCamera? _shown;
    private CameraPose _from;
    private float _blended = 1;
    private bool _isCut;

    /// <summary>Seconds from one view to the next. The first view is there at once.</summary>
    public float BlendTime { get; set; } = 0.9f;

    public void UpdateRig(float unscaledDeltaTime)
    {
        if (World.Drawing.LiveCamera is not { } live) return;
        var isFresh = _isCut || live != _shown;
        if (live != _shown) ChangeTo(live);
        if (_isCut) (_blended, _isCut) = (1, false);
        live.Move(unscaledDeltaTime);

        var pose = CameraPose.Of(live);
        if (_blended < 1)
        {
            _blended = MathF.Min(1, _blended + unscaledDeltaTime / BlendTime);
            pose = CameraPose.Blend(_from, pose, live.Subject, Ease.Smooth(_blended));
        }

        if (live.Subject is { } subject)
            pose = pose with
            {
                Position = _sight.Clear(World.Physics, subject, pose.Position, pose.Rotation, live.Obstacles, unscaledDeltaTime),
            };
        Transform.Position = pose.Position;
        Transform.Rotation = pose.Rotation;
        _camera.FieldOfView = pose.FieldOfView;

        // After a cut nobody is caught while he thins out.
        var isCut = isFresh && _blended == 1;
        if (isCut) _camera.Cuts++;
        _clearSight.Update(pose.Position, live, isCut ? 1 : unscaledDeltaTime);
    }

    /// <summary>The next picture shows the view itself, without a way there.</summary>
    public void Cut() => _isCut = true;

    protected override void OnCreated() => _camera = Object.GetInChildren<Camera>(includeInactive: true)
        ?? throw new InvalidOperationException($"'{Object}' has no camera below it to carry.");

    private void ChangeTo(VirtualCamera live)
    {
        _from = new(Transform.Position, Transform.Rotation, _camera.FieldOfView);
        _blended = _shown is null || BlendTime <= 0 ? 1 : 0;
        _shown = live;
        _sight.Forget();
    }
}
