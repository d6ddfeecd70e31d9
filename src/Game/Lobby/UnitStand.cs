/*
 * Holds one hero model before a camera that draws into a texture. Construct supplies the container
 * that SetCharacter builds models with, and Initialize places the camera. Watchers switch the
 * whole stand on and off by their count, whichever hero it holds.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Lobby;

public sealed class UnitStand : Component, IUnitStand, INeedInitialize
{
    private Container _container = null!;
    private int _watchers;
    /// <summary>
    /// Set together with the model, so it is there whenever the model is.
    /// </summary>
    private UnitPreset? _preset;
    private Transform? _model;

    /// <summary>A child of the stand, with a target texture.</summary>
    public required Camera Camera { get; init; }

    /// <summary>Local to the stand.</summary>
    public Vector3 CameraPosition { get; init; }

    public int WeaponStyle { get; init; }

    /// <summary>
    /// The camera must have been given its target, or this returns null.
    /// </summary>
    public PictureTarget CurrentTexture => Camera.Target!;

    public void Construct(Container container) => _container = container;

    public void Initialize() => Camera.Transform.LocalPosition = CameraPosition;

    public void AddWatcher() => SetWatchers(_watchers + 1);

    public void RemoveWatcher() => SetWatchers(_watchers - 1);

    public void SetCharacter(UnitPreset? unitPreset, Skin skin)
    {
        if (unitPreset is null || ReferenceEquals(unitPreset, _preset)) return;
        _preset = unitPreset;
        // The old hero goes first, so that two never stand there together.
        _model?.Object.Destroy();

        var config = unitPreset.StandConfig;
        var animator = _container.Build<IUnitAnimator>(skin.Template, Object);
        // A negative index leaves the template's skin as it was built.
        if (skin.SkinIndex >= 0) animator.SelectSkin(skin.SkinIndex);
        animator.SetStyles(config.Idle, config.Idle, WeaponStyle);

        _model = animator.SkinTransform;
        _model.LocalScale = config.StandScale;
        _model.LocalPosition = config.StandPosition;
        _model.LocalRotation = Rotations.Euler(config.StandRotation.X, config.StandRotation.Y, config.StandRotation.Z);
        _model.Object.SetLayerBelow(World.Layers[ArenaLayers.Player]);
        _model.Object.SetActive(true);
        // Comes after the styles are set and the model is active, as it starts the idle pose
        // chosen above.
        animator.ToggleTrigger(AnimatorUtility.IdleStyleTrigger);
    }

    public void RotateCharacter(float angle)
    {
        if (_model is null) return;
        // The hero turns about an axis set forward of him by the offset. At the origin, facing Z
        // with an offset of 1, half a turn takes him to Z = 2, facing back. The axis stays put, so
        // repeated turns add up without drift.
        var axis = _model.Position + _model.Forward * _preset!.StandConfig.StandRotationAxisOffset;
        var turn = Rotations.Euler(0, angle, 0);
        _model.Position = axis + Vector3.Transform(_model.Position - axis, turn);
        _model.Rotation = turn * _model.Rotation;
    }

    public void ResetRotation() => _model?.Rotation = Quaternion.Identity;

    private void SetWatchers(int watchers)
    {
        // One removal too many is ignored: the count stays at 0 and the next watcher still
        // switches the stand on.
        _watchers = Math.Max(watchers, 0);
        // A watcher may leave after the stand itself is gone.
        if (this.IsAlive()) Object.SetActive(_watchers > 0);
    }
}
