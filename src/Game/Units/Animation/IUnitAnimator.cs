using Arena.Game.Cameras;
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Health;

namespace Arena.Game.Units.Animation;

/// <summary>
/// The skin of a unit: everything that moves, shines or shakes on its behalf. Durations come from the clips, in seconds.
/// A negative index means any of the usual ones.
/// </summary>
public interface IUnitAnimator
{
    bool IsExist { get; }

    /// <summary>0 stands, 1 is full speed.</summary>
    float MovementSpeed { get; set; }

    float MovementSpeedCorrector { get; set; }

    /// <summary>Side and ahead, as seen from the body.</summary>
    Vector2 MovementDirection { get; set; }

    float TurnSpeed { get; set; }

    /// <summary>The unit is busy, so it does not start to fidget. The name only tells who says so.</summary>
    void HandleAction(string actionName);

    void SetAnimatorBool(string parameter, bool value);
    Transform SkinTransform { get; }

    /// <summary>Whether clips carry the skin away from the body.</summary>
    bool ApplyRootMotion { get; set; }

    FigureRenderer? SelectedSkin { get; }
    IReadOnlyList<FigureRenderer> SelectedSkins { get; }
    Vector3 FootPosition { get; }
    Vector3 RootPosition { get; }

    /// <summary>By how much the clip carried the skin in its last step.</summary>
    Vector3 DeltaPosition { get; }

    /// <summary>What could be seen when the skin was switched on.</summary>
    IReadOnlyList<FigureRenderer> ActiveRenderers { get; }

    void SetAnimatorFloat(string parameter, float value);
    void SetAnimatorFloat(int parameter, float value);
    float GetAnimatorFloat(string parameter);
    float GetAnimatorFloat(int parameter);
    Transform GetBone(Bone bone);

    /// <summary>By name or path below the skin.</summary>
    Transform? GetBone(string customBone);

    void CamShake(float intensity);
    void ShowHitEffect(string effectTag, Bone bone);
    void Zoom(ZoomSettings settings);
    void EulerShake(EulerShakeSettings settings);
    void SlowMotion(float duration);
    void SlowMotion(SlowMotionSettings settings);
    void ShowRestoreHealthEffect(RestoreHealthMethod method);
    void SetStyles(int idle, int idleSpecial, int move);
    void SetWeaponType(WeaponEquipType type, bool startTrigger);
    float GetDuration(AnimatorTriggerInfo trigger);
    float GetDuration(string trigger, int index);

    /// <summary>Plays an animation and returns how long it takes. An index that has no clip gives any that has one.</summary>
    float SetTrigger(string trigger, int index);

    /// <summary>Nothing to play takes no time.</summary>
    float SetTrigger(AnimatorTriggerInfo trigger);

    /// <summary>Returns how long it takes.</summary>
    float TakeHit(int index);

    void ShowDustEffectLand();
    void ResetTrigger(int id);
    void ResetTrigger(string triggerKey);

    /// <summary>Returns the index that is played.</summary>
    int StandUp(int index);

    void UnitReactionStateChanged(IUnitReaction reaction, SkillStatus status);

    /// <summary>Hears the names of <see cref="AnimatorEventsConfig"/> and whatever else clips call out.</summary>
    void RegisterAnimatorEvent(Action<string> listener);

    void UnregisterAnimatorEvent(Action<string> listener);

    /// <summary>Placed by the caller.</summary>
    Transform? CreateEffect(EffectPreset? preset);

    /// <summary>Placed as the preset says.</summary>
    EffectPoolableElement? CreateAndPlayEffect(EffectPreset? preset);

    void ShowEffect(string effectTag, Vector3 position);
    void ResetAllTriggers();
    void SetElementState(AvatarMeshElement element, bool isShown);
    AvatarElementContainer? GetElementContainer(AvatarMeshElement element);

    /// <summary>Back to standing, unless the unit is dead.</summary>
    void InterruptToIdle();

    void SelectSkin(int index);
    void Death(bool enable, int index);

    /// <summary>Sets the trigger and leaves its index as it is.</summary>
    void ToggleTrigger(string trigger);

    void SetOutline(bool isEnabled);
}
