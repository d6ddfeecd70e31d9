using Arena.Game.Combat.CounterReactions;

namespace Arena.Game.Units.Signals;

/// <param name="Damage">The unit's own copy of the hit.</param>
/// <param name="IsInterrupt">Whether the hit stops what the unit was doing.</param>
public readonly record struct TakeDamageSignal(DamageObject Damage, bool IsInterrupt);

/// <summary>An enemy's attack has found nobody, or could not touch the unit.</summary>
/// <param name="Damage">What it would have done.</param>
/// <param name="Place">Where the blow came from, or something burst.</param>
public readonly record struct AttackMissedSignal(DamageObject Damage, Vector3 Place);

public readonly record struct StartCounterReactionSignal(CounterReactionType ReactionType);

/// <summary>What has become of a press on a skill button.</summary>
/// <param name="Action">The family of the button.</param>
/// <param name="Cooldown">Asks how many seconds are left.</param>
/// <param name="CooldownDuration">The whole cooldown in seconds.</param>
/// <param name="Response">What has become of it.</param>
public readonly record struct SkillLaunchResponseSignal(
    string Action, Func<float> Cooldown, float CooldownDuration, SkillResponseType Response);

/// <summary>The stick as the player pushes it, before the camera has its say.</summary>
public readonly record struct StickInputSignal(Vector2 Direction);

public readonly record struct SkillStartSignal(IActiveSkill Skill);

public readonly record struct UnitDeathSignal(IUnit Unit);
