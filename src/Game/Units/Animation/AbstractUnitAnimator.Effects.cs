using Arena.Engine.Effects;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;
using Arena.Game.Units.Health;

namespace Arena.Game.Units.Animation;

/// <summary>Effects on the unit, and what the camera does on its behalf.</summary>
public abstract partial class AbstractUnitAnimator
{
    private readonly List<EffectPlayer> _players = [];

    public Vector3 BodyPosition => GetBone(Bone.UpperChest).Position;
    public Camera? MainCamera => World.Drawing.MainCamera;

    // A skin without a unit uses its own transform.
    private Transform Body => _unit.IsAlive() ? _unit.Body.Transform : Transform;

    public void CamShake(float intensity) => MainCamera?.Object.Get<ICamShake>()?.Shake(intensity);
    public void Zoom(ZoomSettings settings) => MainCamera?.Object.Get<ICameraZoomController>()?.Zoom(settings);
    public void EulerShake(EulerShakeSettings settings) => MainCamera?.Object.Get<ICameraEulerShaker>()?.Shake(settings);
    public void SlowMotion(float duration) => MainCamera?.Object.Get<ICamSlowMotionDelay>()?.StartSlowMotionDelay(duration);
    public void SlowMotion(SlowMotionSettings settings) => MainCamera?.Object.Get<ICamSlowMotionDelay>()?.StartSlowMotion(settings);

    public void PlayGameEffect(GameEffectPreset preset)
    {
        if (preset.Zoom) Zoom(preset.ZoomConfig);
        if (preset.SlowMotion) SlowMotion(preset.SlowMotionConfig);
        if (preset.Shake) CamShake(preset.ShakeIntence);
    }

    public void ShowHitEffect(string effectName) => RetrieveEffect(effectName, null);
    public void ShowHitEffect(string effectTag, Bone bone) => RetrieveEffect(effectTag, GetBone(bone).Object);

    public void ShowEffect(string effectTag, Vector3 position) =>
        _pools.RetrieveElement<ProgressivePoolObject>(effectTag, effect => effect.Transform.Position = position);

    /// <summary>An element of the general pool, for the caller to place. Null for an unknown tag.</summary>
    public ProgressivePoolObject? GetEffect(string tag) => _pools.RetrieveElement<ProgressivePoolObject>(tag);

    public void ShowDefendEffect() => ShowEffect(SpawnerConstants.DefendEffect, BodyPosition);
    public void ShowDustEffectLand() => ShowEffect(SpawnerConstants.DustLandEffect, FootPosition);

    public void ShowRestoreHealthEffect(RestoreHealthMethod method) => ShowEffect(
        method == RestoreHealthMethod.Vampirism ? SpawnerConstants.VampirismEffect : SpawnerConstants.HealthEffect, BodyPosition);

    public Transform? CreateEffect(EffectPreset? preset) => preset is null
        ? null
        : _effects.RetrieveElement<EffectPoolableElement>(preset.Effect.Tag, effect => effect.Lifetime = preset.Lifetime)?.Transform;

    public void PlayEffect(EffectPreset? preset) => CreateAndPlayEffect(preset);

    public EffectPoolableElement? CreateAndPlayEffect(EffectPreset? preset) =>
        preset is null ? null : _effects.RetrieveElement<EffectPoolableElement>(preset.Effect.Tag, effect => Place(effect, preset));

    private void RetrieveEffect(string tag, SceneObject? parent) => _effects.RetrieveElement<EffectPoolableElement>(tag, effect =>
    {
        effect.Object.SetParent(parent);
        effect.Transform.Position = BodyPosition;
    });

    private void Place(EffectPoolableElement effect, EffectPreset preset)
    {
        if (preset.UseUnitMesh && SelectedSkin is { } skin) SpreadOver(effect, skin);
        if (preset.UseCustomMesh && FindSkin(preset.CustomMeshName) is { } part) SpreadOver(effect, part);

        effect.Lifetime = preset.Lifetime;
        var place = effect.Transform;
        if (preset.SetScale) place.LocalScale = preset.Scale;

        var bone = preset.NonHumanoidBone.Length > 0 ? GetBone(preset.NonHumanoidBone) : GetBone(preset.Bone);
        if (bone is null) throw new InvalidOperationException($"Can't find bone {preset.NonHumanoidBone} for {preset} effect");
        place.Position = bone.Position + (preset.AttachToBoneTranslation ? Body.ToWorldDirection(preset.Offset) : preset.Offset);
        place.Rotation = (preset.BoneRotation ? bone.Rotation : Body.Rotation) * Rotations.Euler(preset.Rotation);
        effect.Object.SetParent(preset.AttachToBoneRotation ? bone.Object : preset.AttachToBoneTranslation ? Body.Object : null);
    }

    /// <summary>Emits the effect's particles from the whole body.</summary>
    private void SpreadOver(EffectPoolableElement effect, FigureRenderer skin)
    {
        _players.Clear();
        effect.Object.GetAll(_players, includeInactive: true);
        foreach (var player in _players) player.SetSkinnedMesh(skin);
    }
}
