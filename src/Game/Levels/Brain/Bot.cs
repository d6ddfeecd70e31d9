/*
 * Holds at most one token for its enemy. The group offers it through TryReceiveToken;
 * TryTakeBackToken leaves the returning to its caller, while TryReturnToken and ForceReturnToken
 * hand it to the brain themselves.
 */
namespace Arena.Game.Levels.Brain;

public sealed class Bot(IBotsBrainProvider brainProvider, EnemyController enemy) : IBot
{
    private readonly ReactiveProperty<bool> _hasToken = new(false);

    public IReadOnlyReactiveProperty<bool> HasToken => _hasToken;
    public BotGroupId GroupId => enemy.GroupId;
    public IAttackToken? Token { get; private set; }
    public bool ReadyToAttack => IsPrepared && IsTargetInRange;

    public float DistanceToTarget
    {
        get
        {
            var targets = brainProvider.Current.Targets;
            // Zero without targets would pass as in range, so IsTargetInRange checks the count as
            // well.
            var nearest = targets.Count == 0 ? 0 : float.MaxValue;
            for (var i = 0; i < targets.Count; i++) nearest = MathF.Min(nearest, UnitUtils.DistanceToCollider(enemy.Unit, targets[i]));
            return nearest;
        }
    }

    private bool IsPrepared => enemy.Unit.CanUseSkill && enemy.Tactic == EnemyTactic.ReadyToAttack;
    private bool IsTargetInRange => brainProvider.Current.Targets.Count > 0 && DistanceToTarget <= enemy.AggroRange;

    public IAttackToken? TryTakeBackToken()
    {
        if (Token is not { } token) return null;
        if (token.Status == AttackTokenStatus.Ready)
        {
            // Only an unspent token can be kept. With a target in range it goes back as
            // Interrupted and cools down; otherwise it stays Ready and does not.
            if (NeedsToken()) return null;
            if (IsTargetInRange) token.Interrupt();
        }

        Forget();
        // This makes IsPrepared false, so no new token comes until the tactic is ReadyToAttack
        // again.
        enemy.Tactic = EnemyTactic.Wait;
        return token;
    }

    public bool TryReturnToken()
    {
        if (TryTakeBackToken() is not { } token) return false;
        brainProvider.Current.ReturnToken(token);
        return true;
    }

    public void ForceReturnToken()
    {
        // Asks nothing and leaves tactic and status as they are.
        if (Token is not { } token) return;
        brainProvider.Current.ReturnToken(token);
        Forget();
    }

    public bool TryReceiveToken(IAttackToken token)
    {
        if (Token is not null || !IsPrepared || !enemy.EnableAI) return false;
        // Set before HasToken changes, so whoever reacts to that finds the token.
        Token = token;
        _hasToken.Value = true;
        return true;
    }

    /// <summary>He is about to attack, or still can.</summary>
    private bool NeedsToken() =>
        enemy.Unit.CombatManager.ActiveSkills.HasActive
        || (enemy.Unit.CanUseSkill && IsTargetInRange)
        || enemy.Unit.State.Attributes.Has(UnitAttributesUtility.IgnoreTokenReturnOnHit);

    private void Forget()
    {
        Token = null;
        _hasToken.Value = false;
    }
}
