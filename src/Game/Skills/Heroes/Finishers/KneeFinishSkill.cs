using Arena.Game.Skills.States;
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>A web stops the victim, and the hero's knee meets his head.</summary>
public sealed class KneeFinishSkill(IUnit unit, KneeFinishSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractWebFinisher<KneeFinishSkillModel>(unit, data, webSpawner, configProvider)
{
    protected override IEnumerator SkillSequence()
    {
        TurnToVictim();
        yield return Play(Data.PrepareAnimation);
        using (Scope.Hold(Unit, UnitAttributesUtility.InAir))
        {
            // The head of somebody who is just getting up may be so low that the offset would lead into the floor.
            var height = MathF.Max(Victim.Animator.GetBone(Bone.Head).Position.Y + Data.JumpOffset.Y, Victim.Body.Position.Y);
            yield return Jump(Data.JumpAnimation, Data.JumpOffset.X, height);
            var strike = new DamageAnimationSettings(Victim, ConstructBlow(Data.MainDamage), Data.AttackAnimation);
            yield return States.Enter<DamageAnimation, DamageAnimationSettings>(strike).Play();
        }

        var reactions = Unit.CombatManager.ReactionManager;
        reactions.TryStart([new TweenedLandReactionData(Data.LandAnimation)]);
        yield return States.Enter<ReactionState, IUnitReaction>(reactions.GetReaction<TweenedLandReaction>()).Play();
        yield return Play(Data.LandCompleteAnimation);
        SkillComplete();
    }

    protected override void WebImpact(int webNumber)
    {
        Victim.CombatManager.CanInterrupt(BreakPriority);
        Catch(Data.WebImpactDamage);
    }
}
