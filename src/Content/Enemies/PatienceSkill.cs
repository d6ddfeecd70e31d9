using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Content.Enemies;

/// <summary>Counts the blows.</summary>
internal abstract class PatienceSkill(IUnit unit, PatienceModel model) : AbstractPassiveSkill(unit, model)
{
    private int _blows;
    private double _lastBlowTime;

    protected override void EnableOnUnit() => Unit.Events.Subscribe<TakeDamageSignal>(Count);
    protected override void DisableOnUnit() => Unit.Events.Unsubscribe<TakeDamageSignal>(Count);

    /// <param name="lastBlow">Its reactions have not begun yet.</param>
    protected abstract void LosePatience(DamageObject lastBlow);

    /// <summary>Only plain combos count: a throw or a juggle needs its victim to react until it ends.</summary>
    private void Count(TakeDamageSignal hit)
    {
        if (!hit.IsInterrupt || hit.Damage.TemporaryData.Skill is not ActiveAttackSkill) return;
        var now = Unit.World.Clock.Time;
        _blows = now - _lastBlowTime > model.Seconds ? 1 : _blows + 1;
        _lastBlowTime = now;
        if (_blows < model.Blows) return;
        _blows = 0;
        LosePatience(hit.Damage);
    }
}
