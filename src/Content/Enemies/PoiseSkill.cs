using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Signals;

namespace Arena.Content.Enemies;

internal sealed class PoiseSkill(IUnit unit, PoiseModel model) : AbstractPassiveSkill(unit, model)
{
    private const float BellowTime = 0.55f;

    private readonly AddAttributesModel _armour = new()
    {
        Key = "poise", Duration = model.Seconds + BellowTime, Attributes = [DamageChains.Unshakable],
    };

    private int _blows;
    private double _lastBlowTime;

    protected override void EnableOnUnit() => Unit.Events.Subscribe<TakeDamageSignal>(Count);
    protected override void DisableOnUnit() => Unit.Events.Unsubscribe<TakeDamageSignal>(Count);

    /// <summary>Only plain combos count: a throw or a juggle needs its victim to react until it ends.</summary>
    private void Count(TakeDamageSignal hit)
    {
        if (!hit.IsInterrupt || hit.Damage.TemporaryData.Skill is not ActiveAttackSkill) return;
        var now = Unit.World.Clock.Time;
        _blows = now - _lastBlowTime > model.Seconds ? 1 : _blows + 1;
        _lastBlowTime = now;
        if (_blows < model.Blows) return;
        _blows = 0;
        LoseTemper(hit.Damage);
    }

    /// <summary>He flinches this once, then lets everybody know that he has had enough. He can still be thrown down.</summary>
    private void LoseTemper(DamageObject blow)
    {
        if (blow.HasAttributes(DamageAttributesUtility.KnockDown))
        {
            Unit.CombatManager.PassiveSkills.Add(_armour);
            return;
        }

        var course = blow.Reactions.Reactions;
        if (course.Count == 0) course.Add(new HitReactionData(blow));
        course.Insert(0, new PassiveSkillReactionData(_armour));
        course.Add(new StunnReactionData(BellowTime, Hits.Play(Move.Bellow)));
    }
}
