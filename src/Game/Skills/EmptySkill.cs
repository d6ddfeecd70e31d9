/*
 * Acts as a null object: a lookup that finds nothing can return it, and callers may use or
 * interrupt it without a null check. Its actions have empty bodies and its status is constant, so
 * it leaves no trace on a unit.
 */
using Arena.Game.Foundation.Input;

namespace Arena.Game.Skills;

/// <summary>Stands for a skill that a unit does not have. Never available; using it does nothing.</summary>
public sealed class EmptySkill(int breakPriority = 0) : IActiveSkill
{
    /// <summary>
    /// Subscribers are not stored, since the status cannot change and there is nothing to report.
    /// </summary>
    public event Action<SkillStatus>? OnSetStatus
    {
        add { }
        remove { }
    }

    public string Id { get; set; } = "Empty skill";
    public string Key => "";
    public bool IsRange => false;
    public string Family => "";
    public bool Enabled { get; set; }
    public ButtonState UseTrigger => ButtonState.None;
    /// <summary>
    /// An ended state, so it does not count as running, and code that reads the status after Use
    /// sees a failure at once.
    /// </summary>
    public SkillStatus Status => SkillStatus.Failed;
    public float Cooldown => 0;
    public float CooldownDuration { get; set; }
    public Vector2 UsageRange => default;
    /// <summary>
    /// Null here, as are the target and the config provider, so code that reads them must allow for
    /// it.
    /// </summary>
    public IUnit? Owner => null;
    public ISkillTarget? Target => null;
    public IConfigProviderService? ConfigProvider => null;
    public int Priority => 0;
    public int BreakPriority => breakPriority;
    public int UsePriority { get; set; }
    public IUnit? SelectedEnemy => null;

    public void Reset()
    {
    }

    public void Interrupt()
    {
    }

    public bool TryInterrupt(int priority) => false;

    public void Use()
    {
    }

    public void AddNextSkillToSequence(IActiveSkill skill)
    {
    }

    public bool TryContinue(ButtonState btnState) => false;
    public bool IsAvailable() => false;
    /// <summary>
    /// Ignores the given damage and returns a new default object, with no inflictor or skill filled
    /// in.
    /// </summary>
    public DamageObject ConstructDamage(DamageObject baseDamage) => new();
}
