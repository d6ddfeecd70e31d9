/*
 * Stands in for a unit's animator by recording requests as plain values that tests compare.
 * Triggers go to one list through a single method, most visible operations add a text to another,
 * and booleans and floats are kept by parameter. Durations come from one settable number, so no
 * clip is needed. Animation events reach registered listeners only when a test calls them out, and
 * bones resolve to one transform that the test supplies.
 */
using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Game.Cameras;
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Animation;

namespace Arena.Game.Tests.Fakes;

/// <summary>Notes what is asked of it. Every animation takes the same time; a test calls out the clips' events itself.</summary>
public sealed class FakeAnimator : IUnitAnimator
{
    /// <summary>
    /// Number and text parameters share this table, since a number is stored under its decimal
    /// text: setting 5 and reading "5" gives the same value.
    /// </summary>
    private readonly Dictionary<string, float> _floats = [];
    private Action<string>? _listeners;

    public float Duration { get; set; } = 0.5f;

    /// <summary>In the order in which they were set.</summary>
    public List<AnimatorTriggerInfo> Triggers { get; } = [];

    /// <summary>Names of all other operations that show something.</summary>
    public List<string> Shown { get; } = [];

    public Dictionary<string, bool> Booleans { get; } = [];
    /// <summary>
    /// Counts registrations, so a listener added twice counts as two; the delegate is null when
    /// none are left, which gives 0.
    /// </summary>
    public int ListenerCount => _listeners?.GetInvocationList().Length ?? 0;

    /// <summary>For tests that ask for bones: all of them are this one.</summary>
    public Transform? Skin { get; set; }

    public bool IsExist { get; set; } = true;
    public float MovementSpeed { get; set; }
    public float MovementSpeedCorrector { get; set; }
    public Vector2 MovementDirection { get; set; }
    public float TurnSpeed { get; set; }
    /// <summary>
    /// Throws rather than returning null, so a test that forgot the skin fails with a clear
    /// message.
    /// </summary>
    public Transform SkinTransform => Skin ?? throw new InvalidOperationException("Give the fake animator a skin for this test.");
    public bool ApplyRootMotion { get; set; }
    public FigureRenderer? SelectedSkin => null;
    public IReadOnlyList<FigureRenderer> SelectedSkins => [];
    /// <summary>
    /// Unlike the skin transform, this tolerates a missing skin and gives the origin.
    /// </summary>
    public Vector3 FootPosition => Skin?.Position ?? default;
    public Vector3 RootPosition => FootPosition;
    public Vector3 DeltaPosition { get; set; }
    /// <summary>
    /// Holds one placeholder renderer, so code that walks the active renderers has something to
    /// visit.
    /// </summary>
    public IReadOnlyList<FigureRenderer> ActiveRenderers { get; } = [new(new("nobody", null!))];

    /// <summary>
    /// Runs the listeners before it returns, so a test can check their effects on its next line;
    /// with no listener it does nothing.
    /// </summary>
    public void Call(string eventName) => _listeners?.Invoke(eventName);

    public void HandleAction(string actionName) => Shown.Add(actionName);
    public void SetAnimatorBool(string parameter, bool value) => Booleans[parameter] = value;
    public void SetAnimatorFloat(string parameter, float value) => _floats[parameter] = value;
    public void SetAnimatorFloat(int parameter, float value) => _floats[parameter.ToString()] = value;
    public float GetAnimatorFloat(string parameter) => _floats.GetValueOrDefault(parameter);
    public float GetAnimatorFloat(int parameter) => _floats.GetValueOrDefault(parameter.ToString());
    public Transform GetBone(Bone bone) => SkinTransform;
    /// <summary>
    /// A custom bone may be missing: without a skin this gives null, whereas the overload for known
    /// bones throws.
    /// </summary>
    public Transform? GetBone(string customBone) => Skin;
    public void CamShake(float intensity) => Shown.Add(nameof(CamShake));
    public void ShowHitEffect(string effectTag, Bone bone) => Shown.Add(effectTag);
    public void Zoom(ZoomSettings settings) => Shown.Add(nameof(Zoom));
    public void EulerShake(EulerShakeSettings settings) => Shown.Add(nameof(EulerShake));
    public void SlowMotion(float duration) => Shown.Add(nameof(SlowMotion));
    public void SlowMotion(SlowMotionSettings settings) => Shown.Add(nameof(SlowMotion));
    public void ShowRestoreHealthEffect(RestoreHealthMethod method) => Shown.Add(method.ToString());
    public void SetStyles(int idle, int idleSpecial, int move) => Shown.Add($"Styles {idle} {idleSpecial} {move}");
    public void SetWeaponType(WeaponEquipType type, bool startTrigger) => Shown.Add($"Weapon {type}");
    public float GetDuration(AnimatorTriggerInfo trigger) => Duration;
    public float GetDuration(string trigger, int index) => Duration;
    public float SetTrigger(string trigger, int index) => SetTrigger(new(trigger, index));

    /// <summary>
    /// The trigger helpers, such as those for hits and standing up, end here, so the list keeps
    /// them in the order of the calls.
    /// </summary>
    public float SetTrigger(AnimatorTriggerInfo trigger)
    {
        Triggers.Add(trigger);
        return Duration;
    }

    /// <summary>
    /// Recorded as a trigger named "Hit", so look for it among the triggers and not among the shown
    /// texts.
    /// </summary>
    public float TakeHit(int index) => SetTrigger("Hit", index);
    public void ShowDustEffectLand() => Shown.Add(nameof(ShowDustEffectLand));

    /// <summary>
    /// Leaves the recorded triggers alone: they are a history of what was set, not of what is still
    /// pending.
    /// </summary>
    public void ResetTrigger(int id)
    {
    }

    public void ResetTrigger(string triggerKey)
    {
    }

    /// <summary>
    /// Records the index as given but returns it raised to at least 0: for -1 the trigger holds -1
    /// and the result is 0.
    /// </summary>
    public int StandUp(int index)
    {
        SetTrigger("StandUp", index);
        return Math.Max(index, 0);
    }

    public void UnitReactionStateChanged(IUnitReaction reaction, SkillStatus status)
    {
    }

    public void RegisterAnimatorEvent(Action<string> listener) => _listeners += listener;
    public void UnregisterAnimatorEvent(Action<string> listener) => _listeners -= listener;
    public Transform? CreateEffect(EffectPreset? preset) => null;
    public EffectPoolableElement? CreateAndPlayEffect(EffectPreset? preset) => null;
    public void ShowEffect(string effectTag, Vector3 position) => Shown.Add(effectTag);

    public void ResetAllTriggers()
    {
    }

    public void SetElementState(AvatarMeshElement element, bool isShown) => Shown.Add($"{element} {isShown}");
    public AvatarElementContainer? GetElementContainer(AvatarMeshElement element) => null;
    public void InterruptToIdle() => Shown.Add(nameof(InterruptToIdle));
    public void SelectSkin(int index) => Shown.Add($"Skin {index}");
    public void Death(bool enable, int index) => Shown.Add($"Death {enable}");
    public void ToggleTrigger(string trigger) => SetTrigger(trigger, 0);
    /// <summary>
    /// Tests compare this text literally, as in "Outline True", so a change of wording breaks them.
    /// </summary>
    public void SetOutline(bool isEnabled) => Shown.Add($"Outline {isEnabled}");
}
