/*
 * Drives a CoroutineContainer on a World and judges it by one list, _heard: the routines write
 * their names into it, and the OnComplete and OnStop handlers write "complete" and "stop". The
 * order of the entries is therefore what the tests compare. Time moves through StepFrames, so
 * whatever is heard before a step ran inside the starting call itself.
 */
using System.Collections;
using Arena.Engine.Routines;
using Arena.Game.Foundation.Routines;

namespace Arena.Game.Tests.Foundation;

public class CoroutineContainerTests
{
    private readonly MemoryLogger _log = new();
    private readonly World _world;
    private readonly CoroutineContainer _container;
    private readonly List<string> _heard = [];

    public CoroutineContainerTests()
    {
        _world = new(new() { Logger = _log });
        _container = new(_world);
        _container.OnComplete += () => _heard.Add("complete");
        _container.OnStop += () => _heard.Add("stop");
    }

    [Fact]
    public void Runs_its_queue_in_order_and_says_so_once()
    {
        _container.Add(Steps("a", 2));
        _container.Add(Steps("b", 0));
        _container.TryStart();
        _container.AppendAndStart(Steps("c", 1));
        Assert.True(_container.IsPlaying);

        _world.Loop.StepFrames(5);

        Assert.Equal(["a", "b", "c", "complete"], _heard);
        Assert.False(_container.IsPlaying);
    }

    [Fact]
    public void Start_replaces_what_runs()
    {
        // The first step runs within Start, so "old" is heard although no frame passes before it
        // is replaced. "never" stands behind three yields and must stay unheard.
        _container.Start(Steps("old", 3, "never"));
        _container.Start(Steps("new", 1));
        _world.Loop.StepFrames(5);

        Assert.Equal(["old", "stop", "new", "complete"], _heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_routine_may_replace_itself_in_any_step(bool inFirstStep)
    {
        _container.Start(ReplaceItself(inFirstStep));
        _world.Loop.StepFrames(5);

        Assert.Equal(["stop", "new", "complete"], _heard);
    }

    [Fact]
    public void A_failed_routine_leaves_it_idle_and_empty()
    {
        _container.Add(Fail());
        _container.Add(Steps("queued behind", 0));
        _container.TryStart();
        // Fail throws when it is resumed one frame after its start. "queued behind" must be
        // dropped with it, or it would turn up before "next" below.
        _world.Loop.StepFrames(2);
        Assert.False(_container.IsPlaying);
        Assert.Single(_log.Errors);

        _container.AppendAndStart(Steps("next", 0));

        Assert.Equal(["next", "complete"], _heard);
    }

    [Fact]
    public void Where_nothing_can_run_nothing_counts_as_started()
    {
        // The runner exists but refuses the routine, so TryStart has to report false instead of
        // trusting that the call was made.
        var container = new CoroutineContainer(new SwitchedOff(_world), _log);
        container.Add(Steps("never", 0));
        Assert.False(container.TryStart());
        Assert.False(container.IsPlaying);
        Assert.Equal(["Attempt to start routine on disabled object"], _log.Errors);
        Assert.Empty(_heard);
    }

    private IEnumerator Steps(string name, int frames, string? last = null)
    {
        _heard.Add(name);
        // With zero frames the routine finishes in its very first step; otherwise it needs one
        // resumption for each yield.
        for (var i = 0; i < frames; i++) yield return null;
        if (last is not null) _heard.Add(last);
    }

    private IEnumerator ReplaceItself(bool inFirstStep)
    {
        // Without this yield, the replacing Start call happens while the outer Start call is still
        // running the first step.
        if (!inFirstStep) yield return null;
        _container.Start(Steps("new", 1));
        // This nested routine would write its name as soon as it was advanced, so its absence
        // shows that the replaced routine is not continued.
        yield return Steps("must not begin", 0);
        _heard.Add("must not go on");
    }

    private sealed class SwitchedOff(World world) : ICoroutineRunner
    {
        private readonly SceneObject _object = new(world, "off");

        public Routine? StartCoroutine(IEnumerator routine) => _object.StartRoutine(routine);
        public void StopCoroutine(Routine routine) => routine.Stop();
        public bool IsExist() => true;
    }

    private static IEnumerator Fail()
    {
        yield return null;
        throw new InvalidOperationException("on purpose");
    }
}
