/*
 * Status tells how the token's turn went, and so which cooldown its group starts.
 */
namespace Arena.Game.Levels.Brain;

public enum AttackTokenStatus
{
    /// <summary>
    /// The enum's default, so new tokens begin here.
    /// </summary>
    Ready,
    Used,
    Interrupted,
}

/// <summary>The right to attack.</summary>
public interface IAttackToken
{
    BotGroupId GroupId { get; }
    bool IsAvailable { get; }
    AttackTokenStatus Status { get; }
    void StartCooldown(float duration);
    void Use();
    void Interrupt();
}
