using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Passive;

namespace Arena.Content.Enemies;

internal sealed class PoiseSkill(IUnit unit, PoiseModel model) : PatienceSkill(unit, model)
{
    private const float BellowTime = 0.55f;

    private readonly AddAttributesModel _armour = new()
    {
        Key = "poise", Duration = model.Seconds + BellowTime, Attributes = [DamageChains.Unshakable],
    };

    /// <summary>He flinches this once, then lets everybody know that he has had enough. He can still be thrown down.</summary>
    protected override void LosePatience(DamageObject lastBlow)
    {
        if (lastBlow.HasAttributes(DamageAttributesUtility.KnockDown))
        {
            Unit.CombatManager.PassiveSkills.Add(_armour);
            return;
        }

        var course = lastBlow.Reactions.Reactions;
        if (course.Count == 0) course.Add(new HitReactionData(lastBlow));
        course.Insert(0, new PassiveSkillReactionData(_armour));
        course.Add(new StunnReactionData(BellowTime, Hits.Play(Move.Bellow)));
    }
}
