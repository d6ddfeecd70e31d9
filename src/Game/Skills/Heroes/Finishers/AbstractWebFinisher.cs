using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Motion;
using Arena.Game.Skills.States;
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>A finisher that stops its victim with a web and jumps at him. Its clips say when the web is shot and let go.</summary>
public abstract class AbstractWebFinisher<TModel>(IUnit unit, TModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractFinisher<TModel>(unit, data, configProvider) where TModel : ActiveSkillModel
{
    private IWebRenderer? _web;
    private int _webNumber;

    protected override void OnUse()
    {
        _webNumber = 0;
        Scope.OnClose(DespawnWeb);
        base.OnUse();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.WEB_SPAWN) ShootWeb();
        if (eventName == AnimatorEventsConfig.WEB_DESPAWN) DespawnWeb();
    }

    /// <summary>A web has reached the victim.</summary>
    /// <param name="webNumber">0 for the first web of a use.</param>
    protected abstract void WebImpact(int webNumber);

    /// <summary>Who lies there gets up first: no blow reaches somebody who has died lying.</summary>
    protected void Catch(DamageObject impact)
    {
        Victim.CombatManager.ReactionManager.InterruptAll();
        Strike(ConstructDamage(impact));
    }

    /// <summary>To the hero's side of the victim, with this gap between their bodies.</summary>
    protected IEnumerator Jump(JumpAnimationSettings jump, float gap, float height)
    {
        var position = Victim.Body.Position - Body.Forward.Flat() * (Body.Radius + Victim.Body.Radius + gap);
        position = WallClearance.Confine(Unit.World, Body.Position, position, Body.Radius);
        return States.Enter<JumpAnimation, JumpAnimationSettings>(jump with { Position = position with { Y = height } }).Play();
    }

    /// <summary>The victim does not turn to it.</summary>
    protected DamageObject ConstructBlow(DamageObject blow)
    {
        var damage = ConstructDamage(blow);
        damage.Data.Mark(DamageAttributesUtility.DisableFacing);
        return damage;
    }

    private void ShootWeb()
    {
        DespawnWeb();
        var number = _webNumber++;
        _web = webSpawner.ShootAtChest(Unit, Victim);
        _web?.OnSpawnComplete += () =>
        {
            if (Victim.IsAlive()) WebImpact(number);
        };
    }

    private void DespawnWeb()
    {
        _web?.Despawn(detachStart: true, detachFinish: false);
        _web = null;
    }
}
