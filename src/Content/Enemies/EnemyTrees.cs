using Arena.Engine.Behaviours;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels.Behaviour;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>How enemies decide. They differ in what follows a blow.</summary>
public static class EnemyTrees
{
    /// <summary>Seconds after which an enemy who is stuck on his way in is put at his point of interest.</summary>
    private const float LongestWayIn = 8;

    /// <summary>Seconds after which an enemy who can't get at the hero gives his attack token back.</summary>
    private const float LongestApproach = 5;

    /// <summary>Stays where he has struck.</summary>
    public static readonly TreeRecipe Fighter = new("fighter", variables => Build(variables, _ => []));

    /// <summary>Strikes and leaps out of reach.</summary>
    public static readonly TreeRecipe HitAndRun = new("hit and run", variables => Build(variables, LeapAway));

    private static TreeTask Build(TreeVariables variables, Func<TreeVariable<EnemyController>, IReadOnlyList<TreeTask>> afterBlow)
    {
        var enemy = variables.Declare(TreeNames.Unit, new SharedEnemyController());
        var tactic = variables.Declare(TreeNames.Tactic, new SharedTactic(EnemyTactic.Spawning));
        var target = variables.Declare(TreeNames.Target, new SharedAbstractUnit());
        var range = variables.Get<Vector2>("Range");
        var nextAttack = variables.Get<double>("NextAttack");
        var skill = new HasValidSkillCondition(enemy, range);

        var isHeroDead = new IsTrue(variables.Get<bool>(TreeNames.TargetDead));
        var fight = new InterruptOnEvent(TreeNames.TakeHit, BackToWaiting(enemy, tactic), new FirstOf(
            During(EnemyTactic.Spawning, ComeIn(enemy, variables.Get<Vector3>(TreeNames.PointOfInterest))),
            During(EnemyTactic.Wait, new Sequence(
                Prowl(enemy, new Delay(variables.Get<float>(TreeNames.WaitMin), variables.Get<float>(TreeNames.WaitMax))),
                FetchWeapon(enemy),
                Prowl(enemy, new HasTimeCome(nextAttack)),
                Prowl(enemy, skill),
                Prowl(enemy, new BeSeen(enemy)),
                new SetTacticAction(enemy, EnemyTactic.ReadyToAttack))),
            During(EnemyTactic.ReadyToAttack, new Sequence(
                Prowl(enemy, new HasAttackToken(enemy)),
                new SetTacticAction(enemy, EnemyTactic.Attack))),
            new Sequence([
                During(EnemyTactic.Attack, Approach(enemy, target, range, skill)),

                // He keeps his token, and the mark over his head, until the attack has ended.
                new UseSkillAction(skill),
                new UseTokenAction(enemy),
                .. afterBlow(enemy),
                .. PutOffNextAttack(variables, nextAttack),
                new SetTacticAction(enemy, EnemyTactic.Wait),
            ])));
        var cheer = Cheer(enemy, target, variables.Get<Vector2>("Way"));
        return new Forever(new FirstOf(new While(isHeroDead, cheer), new While(new Not(isHeroDead), fight)));

        TreeTask During(EnemyTactic wanted, TreeTask task) => new While(new CompareSharedTactic(tactic, wanted), task);
    }

    /// <summary>Succeeds when the attack can begin. Whoever gives up has used his token: it would stay with him otherwise.</summary>
    private static FirstOf Approach(
        TreeVariable<EnemyController> enemy, TreeVariable<IUnit> target, TreeVariable<Vector2> range, HasValidSkillCondition skill)
    {
        // On his way he may come to prefer another attack, with a range of its own. A stun without a hit leaves him his token, so he has
        // to be free as well.
        var isReady = new While(skill, new Sequence(new MoveToValidDistanceAction(enemy, target, range), new CanRunSkills(enemy)));
        var getReady = new Until(isReady, meanwhile: new Sequence());
        var giveUp = new Sequence(
            new UseTokenAction(enemy), new TryReturnAttackTokenAction(enemy), new SetTacticAction(enemy, EnemyTactic.Wait));
        return new(new TimeLimit(LongestApproach, getReady), new Not(giveUp));
    }

    /// <summary>He struts about before each cheer, for a random time: they don't cheer in unison.</summary>
    private static Sequence Cheer(TreeVariable<EnemyController> enemy, TreeVariable<IUnit> target, TreeVariable<Vector2> way) =>
        new(new HasActiveSkills(enemy), new ChooseWay(enemy, target, way), new TurnRound(enemy, () => way.Value.OnGround()),
            new While(new CanMove(enemy), new Until(new Delay(0.3f, 1.6f), new WalkAction(enemy, way, isRun: false))),
            new TurnRound(enemy, () => target.Value.Body.Position - enemy.Value.Unit.Body.Position),
            new PlayMove(enemy, Hits.Play(Move.Victory)));

    private static Sequence ComeIn(TreeVariable<EnemyController> enemy, TreeVariable<Vector3> place) => new(
        new FirstOf(
            new TimeLimit(LongestWayIn, new MoveToPosition(enemy, place, isRun: true)),
            new EnemyInvokeMethod(enemy, nameof(EnemyController), nameof(EnemyController.AppearAt), place)),
        new SetTacticAction(enemy, EnemyTactic.Wait));

    /// <summary>
    /// Runs the movement tactic until the condition succeeds. From afar he comes running: strolling across the arena takes a heavy one a
    /// quarter of a minute.
    /// </summary>
    private static Until Prowl(TreeVariable<EnemyController> enemy, TreeTask until) =>
        new(until, new FirstOf(new ComeNear(enemy), new WaitAction(enemy)));

    /// <summary>A hit sends an enemy back to waiting, unless he is still spawning.</summary>
    private static FirstOf BackToWaiting(TreeVariable<EnemyController> enemy, TreeVariable<EnemyTactic> tactic) =>
        new(new CompareSharedTactic(tactic, EnemyTactic.Spawning), new SetTacticAction(enemy, EnemyTactic.Wait));

    /// <summary>Only after he has waited: until then the player may take it.</summary>
    private static Try FetchWeapon(TreeVariable<EnemyController> enemy)
    {
        var fetch = new HasValidInteractionCondition(enemy);
        return new(new Sequence(fetch, Prowl(enemy, new CanRunSkills(enemy)), new UseSkillAction(fetch)));
    }

    private static IReadOnlyList<TreeTask> LeapAway(TreeVariable<EnemyController> enemy)
    {
        var leap = new HasValidInteractionCondition(enemy, Controls.Evade);
        return [new Try(new Sequence(leap, new UseSkillAction(leap)))];
    }

    private static IEnumerable<TreeTask> PutOffNextAttack(TreeVariables variables, TreeVariable<double> nextAttack)
    {
        var pause = variables.Get<float>("Pause");
        var attacks = variables.Get<int>("Attacks");
        return
        [
            new Increment(attacks),
            new SetRandom(variables.Get<float>(TreeNames.AttackIntervalMin), variables.Get<float>(TreeNames.AttackIntervalMax), pause),
            new AddGlobalCooldown(
                pause, variables.Get<float>(TreeNames.AttackCooldown), nextAttack, attacks,
                variables.Get<int>(TreeNames.AttacksInARowAvailable)),
        ];
    }
}
