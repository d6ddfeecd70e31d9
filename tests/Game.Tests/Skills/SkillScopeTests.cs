/*
 * Checks that whatever a skill does to a unit through its scope is undone when the scope closes,
 * however the skill ends. HoldEverything makes one change of each kind to the enemy, and
 * EnemyState reads all of them back as one tuple, so that a single comparison covers them. The
 * first test drives a real skill to each of the ends, while the other two use bare scopes to check
 * overlapping holds and changes made from outside during a hold.
 */
using System.Collections;
using Arena.Game.Skills.States;
using Arena.Game.Units.Animation;

namespace Arena.Game.Tests.Skills;

public class SkillScopeTests
{
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _hero;
    private readonly FakeUnit _enemy;
    private readonly Trick _skill;

    public SkillScopeTests()
    {
        _hero = _stage.Add(UnitType.Player);
        _enemy = _stage.Add(UnitType.Enemy);
        _skill = (Trick)_stage.Give(_hero, new TrickModel("trick"));
    }

    public enum End
    {
        Success,
        Interruption,
        ErrorInOnUse,
        ErrorInSequence,
        ErrorInRoutine,
        ErrorInListener,
        ErrorInState,
        Destruction,
    }

    /// <summary>
    /// Built from the enum itself, so a new member becomes a test case without further work.
    /// </summary>
    public static TheoryData<End> Ends => [.. Enum.GetValues<End>()];

    private string EnemyLayer => _stage.Arena.World.Layers.NameOf(_enemy.Object.Layer);

    /// <summary>
    /// The order is stunned, gravity, root motion disabled, layer, input disabled, number of
    /// animator listeners. The tuples in the assertions rely on it.
    /// </summary>
    private (bool, bool, bool, string, bool, int) EnemyState => (
        _enemy.State.Attributes.Has(UnitAttributesUtility.Stunned), _enemy.Body.Gravity, _enemy.FakeMovement.DisableRootMotion, EnemyLayer,
        _enemy.State.DisableInput, _enemy.FakeAnimator.ListenerCount);

    [Theory]
    [MemberData(nameof(Ends))]
    public void However_a_skill_ends_everything_is_given_back(End end)
    {
        var (before, steps) = (EnemyState, 0);
        // Runs inside Use, so an exception thrown here comes out of Use. The changes are made and
        // checked first, so that there is something to give back when it fails. The counter runs
        // in a child scope, which shows that children end with their parent.
        _skill.AtOnce = () =>
        {
            HoldEverything(_skill.OpenScope);
            _skill.OpenScope.CreateChild().Run(Count());
            Assert.Equal((true, false, true, ArenaLayers.SkillUsing, true, 1), EnemyState);
            if (end == End.ErrorInOnUse) throw new InvalidOperationException();
        };
        _skill.ThrowsInSequence = end == End.ErrorInSequence;

        if (end == End.ErrorInOnUse) Assert.Throws<InvalidOperationException>(_skill.Use);
        else _skill.Use();
        _stage.Arena.Step(3);
        if (end == End.Success) _skill.Complete();
        if (end == End.Interruption) _skill.Interrupt();
        if (end == End.ErrorInListener) Assert.Throws<InvalidOperationException>(() => _enemy.FakeAnimator.Call("event"));
        if (end == End.ErrorInState) ThrowInState();
        if (end == End.Destruction) _hero.Body.Destroy();
        // Three more steps follow, and a counter that still ran would move past this number.
        var stepsAtEnd = steps;
        _stage.Arena.Step(3);

        Assert.Equal(end == End.Success ? SkillStatus.Success : SkillStatus.Failed, _skill.Status);
        Assert.Equal((before, stepsAtEnd), (EnemyState, steps));
        // Only errors raised while a routine is being stepped have no caller to reach and end up
        // in the log. The others were thrown to the caller and caught above.
        Assert.Equal(end is End.ErrorInSequence or End.ErrorInRoutine ? 1 : 0, _stage.Arena.Log.Errors.Count());

        // Adds one to steps each time it is resumed, without end, so only the closing of the scope
        // can stop it. In the ErrorInRoutine case it throws on the first resumption.
        IEnumerator Count()
        {
            for (; ; steps++)
            {
                yield return null;
                if (end == End.ErrorInRoutine) throw new InvalidOperationException();
            }
        }
    }

    [Fact]
    public void A_change_lasts_until_its_last_holder_lets_go_whatever_is_set_meanwhile()
    {
        var before = EnemyState;
        var (first, second) = (new SkillScope(_hero.World), new SkillScope(_hero.World));
        HoldEverything(first);
        var held = EnemyState;
        HoldEverything(second);
        var early = second.SuspendGravity(_enemy);

        early.Release();
        // A second Release must do nothing. Were holds merely counted down, it would use up one
        // that still belongs to a scope.
        early.Release();
        first.Close();
        // Gravity and layer are set to their normal values while the second scope still holds
        // them. What is held must not show it yet.
        _enemy.Body.Gravity = true;
        UnitUtils.RestoreLayer(_enemy);
        Assert.Equal(held, EnemyState);

        second.Close();
        // The scope is closed by now, so nothing asked of it may take hold.
        HoldEverything(second);
        Assert.Equal(before, EnemyState);
    }

    [Fact]
    public void What_was_set_for_good_during_a_hold_stays()
    {
        var scope = new SkillScope(_hero.World);
        HoldEverything(scope);
        // Unlike values that merely restore the normal state, these must outlast the hold. The
        // transparent layer shows at once, even over the held one, and closing the scope must not
        // bring back what was there before it.
        _enemy.Body.Gravity = false;
        UnitUtils.UseTransparentLayer(_enemy.Body);
        Assert.Equal(ArenaLayers.TransparentUnit, EnemyLayer);
        scope.Close();
        Assert.Equal((false, ArenaLayers.TransparentUnit), (_enemy.Body.Gravity, EnemyLayer));
    }

    /// <summary>
    /// Enters a state of the skill's own machine whose trigger handler throws. The exception comes
    /// out of the animator's Call, and the skill has to fail because of it.
    /// </summary>
    private void ThrowInState()
    {
        var state = _skill.StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(AnimatorTriggerInfo.None);
        state.HandleTrigger += _ => throw new InvalidOperationException();
        Assert.Throws<InvalidOperationException>(() => _hero.FakeAnimator.Call("event"));
    }

    /// <summary>
    /// The listener throws on any event, which is how the ErrorInListener case gets its error.
    /// EnemyState has to cover each change made here.
    /// </summary>
    private void HoldEverything(SkillScope scope)
    {
        scope.Hold(_enemy, UnitAttributesUtility.Stunned);
        scope.SuspendGravity(_enemy);
        scope.SuspendRootMotion(_enemy);
        scope.PassThroughUnits(_enemy);
        scope.DisableInput(_enemy);
        scope.Listen(_enemy, _ => throw new InvalidOperationException());
    }
}
