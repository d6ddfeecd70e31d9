/*
 * Shoots every configured web at once from a bone to an anchor ahead of the hero, waits for the
 * longest spawn and then the despawn delay, and leaves it to the scope to destroy anchors and
 * webs, also after an interruption.
 */
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>For looking at web lines while developing: shoots some into the air and takes them down again.</summary>
public sealed class TestWebSkill(IUnit unit, TestWebSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractActiveSkill<TestWebSkillModel>(unit, data, configProvider)
{
    protected override void OnUse() => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Scope.Hold(Unit, UnitAttributesUtility.ForceMoving);
        foreach (var config in Data.WebList) Shoot(config);
        // The webs spawn side by side, so 0.3 and 0.5 wait 0.5 seconds; DefaultIfEmpty makes an
        // empty list wait 0, where Max would throw.
        yield return Wait.Seconds(Data.WebList.Select(config => config.SpawnDuration).DefaultIfEmpty().Max());
        yield return Wait.Seconds(Data.DespawnDelay);
        SkillComplete();
    }

    private void Shoot(TestWebConfig config)
    {
        var from = Unit.Animator.GetBone(config.SpawnBone);
        var anchor = new SceneObject(Unit.World, "test web target");
        anchor.Transform.Position = from.Position + Body.Forward * config.Distance;
        Scope.OnClose(anchor.Destroy);

        var web = webSpawner.Spawn();
        web.Shoot(from, anchor.Transform);
        web.OnSpawnComplete += () => web.Destroy(Data.DespawnDelay);
        Scope.OnClose(web.Destroy);
    }
}
