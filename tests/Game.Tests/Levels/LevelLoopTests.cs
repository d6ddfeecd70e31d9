/*
 * Drives a level loop through hand-made phases and checks its order, progress and completion.
 * Prepare builds the loop, runs its preparation routine and steps the arena until that is over; a
 * test then calls PLay and moves each Part on with Tell and End. The parts write their calls into
 * _told, and listeners count completions in _completeCount. xUnit makes a new instance for each
 * case, so both start empty.
 */
using System.Collections;
using Arena.Game.Foundation.Routines;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Schemes;

namespace Arena.Game.Tests.Levels;

public class LevelLoopTests
{
    private readonly TestArena _arena = new();
    private readonly List<string> _told = [];
    private int _completeCount;

    [Fact]
    public void Phases_follow_each_other_and_their_weight_makes_the_progress()
    {
        Part first = new(this, "first", 1), second = new(this, "second", 3);
        var loop = Prepare(new EmptyPhase(new()), first, second, new EmptyPhase(new()));
        loop.OnComplete += () => _completeCount++;
        loop.PLay();
        first.Tell(0.5f);
        // Half of the first part's weight of 1, out of 1 + 3, gives 0.5 / 4 = 0.125; the empty
        // phases at both ends therefore weigh nothing.
        Assert.Equal(0.125f, loop.Progress.Value);
        first.Tell(1);
        first.End();
        second.Tell(1);
        Assert.Equal(1, loop.Progress.Value);
        // Full progress is not the end: the loop waits for the last part to call CompletePhase.
        Assert.Equal(0, _completeCount);
        second.End();
        _arena.Step(10);
        Assert.Equal(1, _completeCount);
        Assert.Equal("prepare first, prepare second, enter first, exit first, enter second, exit second", string.Join(", ", _told));
    }

    /// <summary>Such as when the last enemy falls together with the hero, and the hero is revived later.</summary>
    [Fact]
    public void An_end_that_nobody_heard_is_told_to_who_comes_later_and_only_once()
    {
        var loop = Prepare(new EmptyPhase(new()));
        loop.PLay();
        _arena.Step(10);
        Action listener = () => _completeCount++;
        loop.OnComplete += listener;
        // The late listener is not called from within the subscription but on the next step.
        Assert.Equal(0, _completeCount);
        _arena.Step();
        Assert.Equal(1, _completeCount);
        loop.OnComplete -= listener;
        loop.OnComplete += listener;
        _arena.Step(10);
        Assert.Equal(1, _completeCount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_cleared_level_stays_silent(bool endsWhileClearing)
    {
        var part = new Part(this, "only", 1);
        var loop = Prepare(part);
        loop.PLay();
        if (!endsWhileClearing) part.End();
        // The routine is only started here, so with endsWhileClearing the part ends after clearing
        // has begun; otherwise its end is already waiting for a listener and must be dropped.
        new CoroutineContainer(_arena.World).Start(loop.Clear());
        if (endsWhileClearing) part.End();
        loop.OnComplete += () => _completeCount++;
        part.Tell(1);
        _arena.Step(10);
        Assert.Equal((0, 0), (_completeCount, loop.Progress.Value));
    }

    [Fact]
    public void Settings_without_a_phase_are_named_and_left_out()
    {
        var factory = new PhaseFactory(new Container(), _arena.Log);
        Assert.IsType<EmptyPhase>(factory.Build(new EmptyPhaseConfig()));
        Assert.Null(factory.Build(new Unheard()));
        Assert.Equal("Phase for Unheard not found", _arena.Log.Errors.Single().ToString());
    }

    private LevelLoop Prepare(params IPhase[] phases)
    {
        var loop = new LevelLoop(phases, _arena.World);
        // Each Part yields once in OnPrepare, so preparation takes several frames; the ten steps
        // let it finish before a test calls PLay.
        new CoroutineContainer(_arena.World).Start(loop.Prepare());
        _arena.Step(10);
        return loop;
    }

    private sealed record Unheard : IPhaseConfig;

    /// <summary>
    /// A phase that does nothing by itself: it opens the protected SetProgress and CompletePhase to
    /// the test and records its calls in the test's _told. Clear leaves no record.
    /// </summary>
    private sealed class Part(LevelLoopTests test, string name, float weight) : AbstractPhase<Unheard>(new())
    {
        public override float ImpactToProgress => weight;

        public void Tell(float progress) => SetProgress(progress);
        public void End() => CompletePhase();
        public override void Enter() => test._told.Add("enter " + name);
        public override void Exit() => test._told.Add("exit " + name);

        public override IEnumerator Clear()
        {
            yield break;
        }

        protected override IEnumerator OnPrepare()
        {
            test._told.Add("prepare " + name);
            yield return null;
        }
    }
}
