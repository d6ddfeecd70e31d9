/*
 * Use and Interrupt only mark the token; StartCooldown makes it Ready again.
 */
using Arena.Engine.Loop;

namespace Arena.Game.Levels.Brain;

public sealed class AttackToken(BotGroupId groupId, Clock clock) : IAttackToken
{
    private double _nextAvailableTime;

    public BotGroupId GroupId => groupId;
    public AttackTokenStatus Status { get; private set; }
    /// <summary>
    /// Both must hold: after StartCooldown(3) at time 10 the token is Ready at once but available
    /// from 13.
    /// </summary>
    public bool IsAvailable => Status == AttackTokenStatus.Ready && _nextAvailableTime <= clock.Time;

    public void StartCooldown(float duration)
    {
        _nextAvailableTime = clock.Time + duration;
        Status = AttackTokenStatus.Ready;
    }

    public void Use() => Status = AttackTokenStatus.Used;
    public void Interrupt() => Status = AttackTokenStatus.Interrupted;
}
