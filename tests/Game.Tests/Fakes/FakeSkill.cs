/*
 * Plays an active skill whose course is driven from outside: the test assigns Status, and whoever
 * subscribed hears it. Use and Interrupt go through the same setter, so they notify as well.
 */
using Arena.Game.Foundation.Input;

namespace Arena.Game.Tests.Fakes;

/// <summary>Runs until a test sets its status.</summary>
public sealed class FakeSkill : IActiveSkill
{
    private SkillStatus _status = SkillStatus.Running;

    public event Action<SkillStatus>? OnSetStatus;

    /// <summary>
    /// Shows whether anyone is still subscribed, so a test can check that a listener let go.
    /// </summary>
    public bool IsHeard => OnSetStatus is not null;

    public SkillStatus Status
    {
        get => _status;
        set
        {
            // Stored before the event is raised, so a handler that reads Status sees the new
            // value. Assigning the same value again raises the event too.
            _status = value;
            OnSetStatus?.Invoke(value);
        }
    }

    public string Id { get; set; } = "";
    public string Key => "";
    public bool IsRange => false;
    public string Family => "";
    public bool Enabled { get; set; } = true;
    public ButtonState UseTrigger => ButtonState.PRESS;
    public float Cooldown => 0;
    public float CooldownDuration => 0;
    public Vector2 UsageRange => default;
    public IUnit Owner => throw new NotSupportedException();
    public ISkillTarget? Target => null;
    public IConfigProviderService ConfigProvider => throw new NotSupportedException();
    public int Priority => 0;

    public void Reset()
    {
    }

    public void Interrupt() => Status = SkillStatus.Failed;
    public bool TryInterrupt(int priority) => false;
    public void Use() => Status = SkillStatus.Running;
    public bool TryContinue(ButtonState btnState) => false;
    public bool IsAvailable() => true;
    public DamageObject ConstructDamage(DamageObject baseDamage) => new(baseDamage);
}
